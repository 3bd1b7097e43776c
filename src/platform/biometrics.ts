import { Platform } from 'react-native'
import {
  authenticateAsync,
  AuthenticationType,
  cancelAuthenticate,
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

/**
 * Some Android phones take a prompt away without a word. The kit would wait for it for ever, and refuse every later one.
 */
async function ask(options: Parameters<typeof authenticateAsync>[0]) {
  const answer = await authenticateAsync(options)
  if (answer.success || answer.error !== 'app_cancel' || Platform.OS !== 'android') return answer.success
  await cancelAuthenticate()
  // Android shows none while the former one is still leaving.
  await new Promise((done) => setTimeout(done, 600))
  return (await authenticateAsync(options)).success
}

export const biometrics: Biometrics = {
  availableType: () => detectType().catch(() => undefined),
  authenticate: (prompt) =>
    // The empty label takes away iOS's "Enter Password" button.
    ask({ ...prompt, disableDeviceFallback: true, fallbackLabel: '' }).catch(() => false),
  hasDeviceLock: () =>
    getEnrolledLevelAsync().then(
      (level) => level !== SecurityLevel.NONE,
      () => true,
    ),
  authenticateOwner: (prompt) => ask(prompt).catch(() => false),
}
