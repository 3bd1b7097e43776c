import { useState } from 'react'
import type { SessionExpert } from '@/api-sdk/clinic/bookingRecords'
import { Button, Screen, VStack } from '@/design-system'
import type { ChosenSlot } from '@/shared/clinic/booking/routes'
import { BookingSummary } from '@/shared/clinic/booking/summary/BookingSummary'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT } from '../../../typed'
import { CareContinuityConsentForm } from './CareContinuityConsentForm'
import { ItsmeLoginButton } from './ItsmeLoginButton'

interface Props extends ChosenSlot {
  medicalAdmin: SessionExpert
  onGoBack(): void
  /** For an invitation. */
  onRefuse?: () => void
  onCheckOk(): void
}

export default function BookingSummaryRequireItsmeLoginScreen(props: Props) {
  const { medicalAdmin, onGoBack, onRefuse, onCheckOk, ...slot } = props
  const t = useT()
  // For a child, the consent was given with the numbers.
  const [hasConsent, setHasConsent] = useState(Boolean(slot.bookedForUser))
  usePreventNavigatingBack({ customAndroidHandler: onGoBack })

  const footer = (
    <VStack gap="$px8">
      <ItsmeLoginButton disabled={!hasConsent} onSuccess={onCheckOk} />
      {onRefuse && (
        <Button size="lg" variant="secondary" onPress={onRefuse}>
          {t('medicalChat:mobileClinicBooking.summary.refuse')}
        </Button>
      )}
    </VStack>
  )
  return (
    <ScreenContainer
      title={t('medicalChat:mobileClinicBooking.summary.title')}
      navProps={{ leftItem: <Screen.BackButton onPress={onGoBack} /> }}
      footerElement={footer}
    >
      <VStack gap="$px24">
        <BookingSummary {...slot} expertInfo={medicalAdmin} showPrice />
        {!slot.bookedForUser && (
          <CareContinuityConsentForm
            showExplanation
            doctorName={medicalAdmin.fullName ?? ''}
            onConsentChange={({ personalDataConsent }) => setHasConsent(personalDataConsent)}
          />
        )}
      </VStack>
    </ScreenContainer>
  )
}
