import { useEffect } from 'react'
import { useKivoPayOnboardingStatusQuery } from '@/api-sdk/fr/payment-card/onboarding'
import { Button, Loader, Screen } from '@/design-system'
import { usePolling } from '@/foundation/usePolling'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useOpen, useT, type FrScreen } from '../../../../typed'

export default function KivoPaymentCardOnboardingSignatureCallback({
  navigation,
}: FrScreen<'KivoPaymentCardOnboardingSignatureCallback'>) {
  const t = useT()
  const status = useKivoPayOnboardingStatusQuery()
  const isActive = status.data?.kivoPayProfileStatus === 'active'
  const { hasGivenUp } = usePolling(status, { interval: 2000, tries: 30, enabled: !isActive })
  const leave = useOpen()('InsuranceTab')
  usePreventNavigatingBack({ customAndroidHandler: leave })

  useEffect(() => {
    if (isActive) navigation.replace('KivoPaymentCardOnboardingOutro')
  }, [isActive, navigation])

  const stage = hasGivenUp ? 'late' : 'waiting'
  return (
    <StepPage
      leftItem={null}
      rightItem={<Screen.NavButton visual="Close" onPress={leave} />}
      title={t(`app:kivoPaymentCardOnboarding.activation.${stage}.title`)}
      subtitle={t(`app:kivoPaymentCardOnboarding.activation.${stage}.subtitle`)}
      footer={
        hasGivenUp && (
          <>
            <Button onPress={leave}>{t('app:kivoPaymentCardOnboarding.outro.cta')}</Button>
            {/* The card may wait for a number that was never confirmed. */}
            <Button
              variant="secondary"
              onPress={() => navigation.replace('KivoPaymentCardOnboardingPhoneNumberVerification')}
            >
              {t('app:kivoPaymentCardOnboarding.phoneNumberVerification.title')}
            </Button>
          </>
        )
      }
    >
      {!hasGivenUp && <Loader color="brand" sx={{ alignSelf: 'center', marginVertical: '$px24' }} />}
    </StepPage>
  )
}
