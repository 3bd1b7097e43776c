import Constants from 'expo-constants'
import { NativeModules, Platform } from 'react-native'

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

/** A build that goes to staff, not to the stores. */
export const isInternalBuild = setting('INTERNAL_BUILD') === '1'

/** A name that no network resolves. */
export const NOWHERE = 'https://unset.invalid'

function findLocalOrigin() {
  if (Platform.OS === 'web') return location.origin
  const bundleUrl: string | null | undefined = NativeModules.SourceCode?.getConstants().scriptURL
  // A release carries its own bundle. What listens on that phone's ports is another app, and must get no password.
  return bundleUrl?.match(/^https?:\/\/[^/]+/)?.[0] ?? (__DEV__ ? 'http://localhost:8081' : NOWHERE)
}

/** Where the local server answers: it shares its port with the page, or with the Metro that served the bundle. */
export const localOrigin = findLocalOrigin()

/** Wherever the insurer's API answers, in any country and environment. */
export const apiHosts = [
  localOrigin,
  ...Object.entries(settings).flatMap(([name, host]) =>
    host && /_API_(\w+_)?HOST$/.test(name) ? [host] : [],
  ),
]
