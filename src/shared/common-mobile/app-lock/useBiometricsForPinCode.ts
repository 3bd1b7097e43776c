/*
 * Joins what the phone offers with what the member has allowed, which is kept in the slice
 * `pinCode`.
 */
import { useDispatch } from 'react-redux'
import { biometrics, type BiometricsPrompt } from '@/platform/biometrics'
import { useLoaded } from '@/foundation/useLoaded'
import { pinCodeActions, usePinCodeField } from './pinCodeSlice'

export function useBiometricsForPinCode() {
  const dispatch = useDispatch()
  const availableBiometricsType = useLoaded(biometrics.availableType)
  const isAllowed = usePinCodeField('isBiometricsEnabled')
  const allow = (isBiometricsEnabled: boolean) =>
    dispatch(pinCodeActions.updateState({ isBiometricsEnabled }))

  // A stored permission isn't enough: if the phone no longer offers biometrics, this is false,
  // though the permission stays stored.
  return {
    availableBiometricsType,
    isBiometricsEnabledForPinCode: isAllowed && availableBiometricsType !== undefined,
    async enableBiometricsForPinCode(prompt: BiometricsPrompt) {
      // The permission is saved only after the phone has recognised the member, and a refusal
      // leaves it as it was.
      const isRecognised = await biometrics.authenticate(prompt)
      if (isRecognised) allow(true)
      return isRecognised
    },
    disableBiometricsForPinCode: () => void allow(false),
    /** Only tells whether the phone recognised the member. */
    tryUnlockAppWithBiometrics: biometrics.authenticate,
  }
}
