import { useEffect, useState } from 'react'
import { Box, HeadingNext, ListItem, Text, VStack } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../typed'

const CONSENTS = ['personalDataConsent', 'medicalFileConsent'] as const
type Consents = Record<(typeof CONSENTS)[number], boolean>

interface Props {
  doctorName: string
  onConsentChange(consents: Consents): void
  showExplanation?: boolean
}

export function CareContinuityConsentForm({ doctorName, onConsentChange, showExplanation }: Props) {
  const t = useT()
  const { trackEvent } = useTracking()
  const [consents, setConsents] = useState<Consents>({
    personalDataConsent: false,
    medicalFileConsent: false,
  })

  // Only the member's last word is reported.
  const onLeave = useLatest(() => {
    if (!consents.medicalFileConsent) return
    const name = 'consultation_itsme_medical_file_gave_consent'
    trackEvent({
      name: 'button_clicked',
      properties: { name, content: 'consultation_itsme_medical_file_consent' },
    })
  })
  useEffect(() => () => onLeave.current(), [onLeave])

  function change(next: Consents) {
    setConsents(next)
    onConsentChange(next)
  }

  return (
    <Box>
      {showExplanation && (
        <VStack gap="$px8">
          <HeadingNext level="h2" size="xs">
            {t('app:booking.careContinuityConsent.title', { doctorName })}
          </HeadingNext>
          <Text color="grey800">{t('app:booking.careContinuityConsent.explanation', { doctorName })}</Text>
        </VStack>
      )}
      {CONSENTS.map((name) => (
        <ListItem
          key={name}
          title={t(`app:booking.careContinuityConsent.${name}`)}
          optionProps={{
            type: 'switch',
            value: consents[name],
            onChange: (value) => change({ ...consents, [name]: value }),
          }}
        />
      ))}
    </Box>
  )
}
