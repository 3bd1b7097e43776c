import { useKivoPayOnboardingStatusQuery } from '@/api-sdk/fr/payment-card/onboarding'
import { Screen } from '@/design-system'
import { useIsMounted } from '@/foundation/hooks'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { SepaDocumentSigner } from '../../../../signing/SepaDocumentSigner'
import { useTimeSpentOnScreen } from '../../../../tracking/useTimeSpentOnScreen'
import { useT, type FrScreen } from '../../../../typed'

export default function KivoPaymentCardOnboardingSignature({
  navigation,
}: FrScreen<'KivoPaymentCardOnboardingSignature'>) {
  const t = useT()
  const close = useCloseScreen()
  const isMounted = useIsMounted()
  const { trackEvent } = useTracking()
  const { refetch } = useKivoPayOnboardingStatusQuery()

  useTimeSpentOnScreen((seconds) =>
    trackEvent({
      name: 'electronic_document_signature_performance',
      properties: {
        flow: 'kivo_payment_card',
        step: 'effective_user_signature',
        time_spent_seconds: Math.round(seconds),
      },
    }),
  )

  async function moveOn() {
    await refetch()
    if (isMounted.current) navigation.replace('KivoPaymentCardOnboardingPhoneNumberVerification')
  }

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        alwaysShowTitle
        title={t('app:kivoPaymentCardOnboarding.termsOfService.cta')}
        leftItem={<Screen.BackButton />}
      />
      <SepaDocumentSigner handleSuccess={moveOn} handleCancel={close} />
    </Screen.Container>
  )
}
