import {
  authenticateAsync,
  AuthenticationType,
  getEnrolledLevelAsync,
  isEnrolledAsync,
  SecurityLevel,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication'

export type BiometricsType = 'facial-recognition' | 'fingerprint' | 'generic-biometrics'

export interface BiometricsPrompt {
  promptMessage: string
  cancelLabel: string
}

/** No call fails: trouble counts as "none" and as "no". */
export interface Biometrics {
  /** Nothing unless the phone knows a face or a finger. */
  availableType(): Promise<BiometricsType | undefined>
  /** The phone's own passcode is never accepted in their place. */
  authenticate(prompt: BiometricsPrompt): Promise<boolean>
  /** A code, a pattern, a face or a finger. Trouble counts as "yes" here, so that the prompt is asked. */
  hasDeviceLock(): Promise<boolean>
  /** Accepts whatever unlocks the phone. */
  authenticateOwner(prompt: BiometricsPrompt): Promise<boolean>
}

async function detectType() {
  const [type, ...others] = await supportedAuthenticationTypesAsync()
  if (type === undefined || !(await isEnrolledAsync())) return undefined
  if (others.length) return 'generic-biometrics'
  if (type === AuthenticationType.FACIAL_RECOGNITION) return 'facial-recognition'
  return type === AuthenticationType.FINGERPRINT ? 'fingerprint' : 'generic-biometrics'
}

export const biometrics: Biometrics = {
  availableType: () => detectType().catch(() => undefined),
  authenticate: (prompt) =>
    // The empty label takes away iOS's "Enter Password" button.
    authenticateAsync({ ...prompt, disableDeviceFallback: true, fallbackLabel: '' }).then(
      ({ success }) => success,
      () => false,
    ),
  hasDeviceLock: () =>
    getEnrolledLevelAsync().then(
      (level) => level !== SecurityLevel.NONE,
      () => true,
    ),
  authenticateOwner: (prompt) =>
    authenticateAsync(prompt).then(
      ({ success }) => success,
      () => false,
    ),
}
