/*
 * Offers the member a code for the app and leads to its first entry, or closes the screen if the
 * offer is declined. Nothing is stored here: `isEditing: false` travels with the route, so that
 * the later screens treat this as a first set-up and not as a change of code.
 */
import { Button, Text } from '@/design-system'
import { useCloseScreen } from '../../navigation/useCloseScreen'
import { StepPage } from '../../screens/StepPage'
import { biometricsName } from '../biometricsWords'
import { useT, type AppLockScreen } from '../typed'
import { useBiometricsForPinCode } from '../useBiometricsForPinCode'

export default function ActivatePinCodeScreen({ navigation }: AppLockScreen<'ActivatePinCode'>) {
  const t = useT()
  const close = useCloseScreen()
  // This is undefined on a phone without biometrics, and the second paragraph then uses the
  // wording that doesn't mention them.
  const { availableBiometricsType: type } = useBiometricsForPinCode()
  return (
    <StepPage
      title={t('auth:activatePinCodeScreen.title')}
      footer={
        <>
          <Button size="lg" onPress={() => navigation.navigate('PinCodeCreate', { isEditing: false })}>
            {t('auth:activatePinCodeScreen.cta.activate')}
          </Button>
          <Button size="lg" variant="secondary" onPress={close}>
            {t('auth:activatePinCodeScreen.cta.reject')}
          </Button>
        </>
      }
    >
      <Text color="grey800">{t('auth:activatePinCodeScreen.body.paragraph.first')}</Text>
      <Text color="grey800">
        {type
          ? t.rich('auth:activatePinCodeScreen.body.paragraph.second.withOption', undefined, {
              biometricsTypeString: biometricsName(t, type),
            })
          : t.rich('auth:activatePinCodeScreen.body.paragraph.second.withoutOption')}
      </Text>
    </StepPage>
  )
}
