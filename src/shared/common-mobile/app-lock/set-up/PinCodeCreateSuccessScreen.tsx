/*
 * Tells the member that the code is set and, if the phone has biometrics, offers to allow them for
 * unlocking. The available type decides between two forms: with one, there is an extra text, a
 * button to accept and one to decline; without, a single button to finish. The code is already
 * stored by then, so declining loses nothing.
 */
import { BottomSheet, Button, Text } from '@/design-system'
import type { BiometricsType } from '@/platform/biometrics'
import { useSendGuard } from '@/foundation/useSendGuard'
import { useCloseScreen } from '../../navigation/useCloseScreen'
import { usePreventNavigatingBack } from '../../navigation/usePreventNavigatingBack'
import { activationPrompt, biometricsName, platformKey } from '../biometricsWords'
import { useT } from '../typed'
import { useBiometricsForPinCode } from '../useBiometricsForPinCode'

export default function PinCodeCreateSuccessModal() {
  const t = useT()
  const close = useCloseScreen()
  const { guard } = useSendGuard()
  const { availableBiometricsType: type, enableBiometricsForPinCode } = useBiometricsForPinCode()
  usePreventNavigatingBack()

  async function allow(allowed: BiometricsType) {
    // A prompt that is cancelled or fails leaves the sheet open, so the member can try again or
    // decline.
    if (await enableBiometricsForPinCode(activationPrompt(t, allowed))) close()
  }

  // The name is undefined without a biometrics type, but the texts that use it are then not drawn.
  const words = { biometricsTypeString: type && biometricsName(t, type) }
  return (
    <BottomSheet.View
      title={t('auth:pinCodeCreateSuccessModal.title')}
      message={t('auth:pinCodeCreateSuccessModal.body.successMessage')}
      closeButton="close"
    >
      {type && (
        <Text color="grey800">{t('auth:pinCodeCreateSuccessModal.body.biometricsMessage', words)}</Text>
      )}
      <BottomSheet.Actions>
        {type && (
          <Button size="lg" onPress={() => guard(() => allow(type))}>
            {t(`auth:pinCodeCreateSuccessModal.cta.accept.${platformKey}`, words)}
          </Button>
        )}
        <Button size="lg" variant={type ? 'secondary' : 'primary'} onPress={close}>
          {t(type ? 'auth:pinCodeCreateSuccessModal.cta.reject' : 'app:cta.done')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
