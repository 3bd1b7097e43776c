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
  /** With a child's numbers. */
  hasConsented: boolean
  onGoBack(): void
  /** For an invitation. */
  onRefuse?: () => void
  onCheckOk(): void
}

export default function BookingSummaryRequireItsmeLoginScreen(props: Props) {
  const { medicalAdmin, hasConsented, onGoBack, onRefuse, onCheckOk, ...slot } = props
  const t = useT()
  const [hasConsent, setHasConsent] = useState(hasConsented)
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
        {!hasConsented && (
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
