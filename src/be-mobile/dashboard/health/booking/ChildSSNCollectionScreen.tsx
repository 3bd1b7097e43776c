import { useState } from 'react'
import type { BookedForUser, SessionExpert } from '@/api-sdk/clinic/bookingRecords'
import { Button, Text, TextInput, VStack } from '@/design-system'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT } from '../../../typed'
import { CareContinuityConsentForm } from './CareContinuityConsentForm'
import { areEnough, joinNumbers, MASKS, splitNumbers } from './childNumbers'

interface Props {
  bookedForUser: BookedForUser
  medicalAdmin: SessionExpert
  onSsnStringReady(text: string): void
}

export default function ChildSSNCollectionScreen({ bookedForUser, medicalAdmin, onSsnStringReady }: Props) {
  const t = useT()
  const [numbers, setNumbers] = useState(() => splitNumbers(bookedForUser.ssn))
  const [hasConsent, setHasConsent] = useState(false)
  const childName = bookedForUser.firstName
  const doctorName = medicalAdmin.fullName ?? ''

  return (
    <ScreenContainer
      title={t('app:booking.careContinuityConsent.kid.title', { childName })}
      footerElement={
        <Button
          size="lg"
          disabled={!areEnough(numbers) || !hasConsent}
          onPress={() => onSsnStringReady(joinNumbers(numbers))}
        >
          {t('app:booking.careContinuityConsent.kid.confirm')}
        </Button>
      }
    >
      <VStack gap="$px16">
        <Text color="grey800">{t('app:booking.careContinuityConsent.kid.explanation', { doctorName })}</Text>
        {(['nrn', 'eid'] as const).map((name) => (
          <TextInput
            key={name}
            label={t(`app:booking.careContinuityConsent.kid.${name}Label`, { childName })}
            mask={MASKS[name]}
            placeholder={MASKS[name].replaceAll('9', '0')}
            keyboardType="number-pad"
            value={numbers[name]}
            onChange={(digits) => setNumbers((before) => ({ ...before, [name]: digits }))}
          />
        ))}
        <CareContinuityConsentForm
          doctorName={doctorName}
          onConsentChange={({ personalDataConsent }) => setHasConsent(personalDataConsent)}
        />
      </VStack>
    </ScreenContainer>
  )
}
