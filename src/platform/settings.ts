import Constants from 'expo-constants'
import { Platform } from 'react-native'

const settings: Record<string, string | undefined> = Constants.expoConfig?.extra?.settings ?? {}

/**
 * A build setting (see .env.example). The most precise one wins: for API_HOST in France's acceptance,
 * KIVO_FR_STAGE_API_HOST, then KIVO_FR_API_HOST, KIVO_STAGE_API_HOST, KIVO_API_HOST.
 */
export function setting(name: string, { country, env }: { country?: string; env?: string } = {}) {
  return [[country, env], [country], [env], []]
    .map((scope) => settings[['KIVO', ...scope, name].filter(Boolean).join('_').toUpperCase()])
    .find(Boolean)
}

/** Where the local server answers: it shares its port with the page, or with Metro on a phone. */
export const localOrigin =
  Platform.OS === 'web' ? location.origin : `http://${Constants.expoConfig?.hostUri ?? 'localhost:8081'}`
