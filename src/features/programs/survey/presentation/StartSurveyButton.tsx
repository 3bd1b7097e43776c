import { Box, ButtonNext } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import type { OpenConsentSheet } from '@/shared/clinic/consent/feature'
import { ConsentTerms } from '@/shared/clinic/consent/ConsentTerms'
import { useConsentCaller } from '@/shared/clinic/consent/results'
import { useConsentsByTheWay } from '@/shared/clinic/consent/useConsentsByTheWay'
import type { FullHealthProgram } from '../../program/HealthProgram'
import { useT } from '../../typed'

interface Props {
  program: Pick<FullHealthProgram, 'startSurveyCta' | 'theme'>
  openConsentSheet: OpenConsentSheet
  /** The consents that were asked for are stored by then. */
  onPress(): void
}

/** Gives the consents that are missing. The survey begins only once the server has them, since it asks for health data. */
export function StartSurveyButton({ program, openConsentSheet, onPress }: Props) {
  const t = useT()
  const { isRefused, services, terms, give } = useConsentsByTheWay({ includesClinic: true })
  const { guard, isSending } = useSendGuard()
  const label = program.startSurveyCta || t('healthProgram:presentation.startCta')

  const callerId = useConsentCaller(
    ({ hasGivenConsentForPrevention }) => hasGivenConsentForPrevention && onPress(),
  )
  const openDetails = () => openConsentSheet({ services, callerId })

  async function start() {
    if (isRefused) return openDetails()
    if (await give()) onPress()
  }

  return (
    <Box sx={{ gap: '$px12' }}>
      <ButtonNext size="lg" progress={isSending} onPress={() => guard(start)}>
        {label}
      </ButtonNext>
      {terms && (
        <Box sx={program.theme?.isDarkTheme ? onDark : undefined}>
          <ConsentTerms
            textKey={`consent:healthServicesConsent.tos.${terms}`}
            submitCta={label}
            onOpenDetails={openDetails}
          />
        </Box>
      )}
    </Box>
  )
}

// The terms are written in dark letters.
const onDark = { padding: '$px12', borderRadius: '$px16', backgroundColor: 'white' } as const
