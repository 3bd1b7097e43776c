import type { BiometricsType } from '@/platform/biometrics'
import { device } from '@/platform/device'
import type { AppLockT } from './typed'

export const platformKey = device.os === 'ios' ? 'ios' : 'default'

/** As it stands inside a sentence: "Face ID", "your fingerprint". */
export const biometricsName = (t: AppLockT, type: BiometricsType) =>
  t(`auth:biometricsType.${type}.${platformKey}`)

/** For the prompt by which a member allows biometrics. */
export function activationPrompt(t: AppLockT, type: BiometricsType) {
  const name = biometricsName(t, type)
  return {
    promptMessage: t('auth:pinCodeCreateSuccessModal.prompt.message', {
      biometricsTypeString: name.charAt(0).toUpperCase() + name.slice(1),
    }),
    cancelLabel: t('auth:pinCodeCreateSuccessModal.prompt.cancel'),
  }
}
