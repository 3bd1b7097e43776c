import { capitalizeFirst } from '@/design-system'
import type { BiometricsType } from '@/platform/biometrics'
import { device } from '@/platform/device'
import type { AppLockT } from './typed'

export const platformKey = device.os === 'ios' ? 'ios' : 'default'

/** As it stands inside a sentence: "Face ID", "facial recognition". */
export const biometricsName = (t: AppLockT, type: BiometricsType) =>
  t(`auth:biometricsType.${type}.${platformKey}`)

/** For the prompt by which a member allows biometrics. */
export function activationPrompt(t: AppLockT, type: BiometricsType) {
  return {
    promptMessage: t('auth:pinCodeCreateSuccessModal.prompt.message', {
      biometricsTypeString: capitalizeFirst(biometricsName(t, type)),
    }),
    cancelLabel: t('auth:pinCodeCreateSuccessModal.prompt.cancel'),
  }
}
