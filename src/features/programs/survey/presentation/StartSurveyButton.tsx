import { useState } from 'react'
import { Box, ButtonNext } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import type { OpenConsentSheet } from '@/shared/clinic/consent/feature'
import { ConsentTerms } from '@/shared/clinic/consent/ConsentTerms'
import { useConsentCaller } from '@/shared/clinic/consent/results'
import { useClinicConsent, usePreventionConsent, useRefusals } from '@/shared/clinic/consent/useConsents'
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
  const { preventionConsent, isPreventionRefused, updatePreventionConsent } = usePreventionConsent()
  const { clinicConsent, updateClinicConsent } = useClinicConsent()
  // Whoever keeps their messages private follows a programme without them.
  const isClinicRefused = useRefusals().refusals.clinic === true
  const asksClinic = !clinicConsent && !isClinicRefused
  const { guard, isSending } = useSendGuard()
  const label = program.startSurveyCta ?? t('healthProgram:presentation.startCta')

  // The terms stay as they were read, also once the press has given the consents.
  const [terms, setTerms] = useState<{ showClinic: boolean }>()
  if (!terms && (!preventionConsent || asksClinic)) setTerms({ showClinic: asksClinic })
  const showClinic = terms?.showClinic === true && !isClinicRefused

  const callerId = useConsentCaller(
    ({ hasGivenConsentForPrevention }) => hasGivenConsentForPrevention && onPress(),
  )

  async function start() {
    if (isPreventionRefused) return openConsentSheet({ services: ['prevention'], callerId })
    const stored = await Promise.all([
      preventionConsent || updatePreventionConsent({ accepted: true }),
      !asksClinic || updateClinicConsent({ accepted: true }),
    ])
    if (stored.every(Boolean)) onPress()
  }

  return (
    <Box sx={{ gap: '$px12' }}>
      <ButtonNext size="lg" progress={isSending} onPress={() => guard(start)}>
        {label}
      </ButtonNext>
      {terms && !isPreventionRefused && (
        <Box sx={program.theme?.isDarkTheme ? onDark : undefined}>
          <ConsentTerms
            textKey={`consent:healthServicesConsent.tos.${showClinic ? 'withClinic' : 'withoutClinic'}`}
            submitCta={label}
            onOpenDetails={() =>
              openConsentSheet({ services: showClinic ? ['prevention', 'clinic'] : ['prevention'], callerId })
            }
          />
        </Box>
      )}
    </Box>
  )
}

// The terms are written in dark letters.
const onDark = { padding: '$px12', borderRadius: '$px16', backgroundColor: 'white' } as const
