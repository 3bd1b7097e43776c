import { useKivoPayOnboardingStatusQuery } from '@/api-sdk/fr/payment-card/onboarding'
import { Screen } from '@/design-system'
import { useIsMounted } from '@/foundation/hooks'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { SepaDocumentSigner } from '../../../../signing/SepaDocumentSigner'
import { useTrackSigningTime } from '../../../../signing/useTrackSigningTime'
import { useT, type FrScreen } from '../../../../typed'

export default function KivoPaymentCardOnboardingSignature({
  navigation,
}: FrScreen<'KivoPaymentCardOnboardingSignature'>) {
  const t = useT()
  const close = useCloseScreen()
  const isMounted = useIsMounted()
  const { refetch } = useKivoPayOnboardingStatusQuery()
  useTrackSigningTime('kivo_payment_card')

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
