import {
  authenticateAsync,
  AuthenticationType,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication'

export type BiometricsType = 'facial-recognition' | 'fingerprint' | 'generic-biometrics'

export interface BiometricsPrompt {
  promptMessage: string
  cancelLabel: string
}

/** Neither call fails: trouble counts as "none" and as "no". */
export interface Biometrics {
  /** Nothing unless the phone knows a face or a finger. */
  availableType(): Promise<BiometricsType | undefined>
  /** The phone's own passcode is never accepted in their place. */
  authenticate(prompt: BiometricsPrompt): Promise<boolean>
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
}
