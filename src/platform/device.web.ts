import Constants from 'expo-constants'
import type { DeviceFacts } from './device'

// The browser build plays the phone app, so it presents itself as one.
export const device: DeviceFacts = {
  os: navigator.userAgent.includes('Android') ? 'android' : 'ios',
  systemName: 'Browser',
  systemVersion: '1',
  manufacturer: navigator.vendor,
  model: 'Browser',
  isEmulator: false,
  bundleId: 'browser',
  appVersion: Constants.expoConfig?.version ?? '0.0.0',
  buildNumber: '1',
  language: () => navigator.language.slice(0, 2),
  region: () => /-([A-Z]{2})\b/.exec(navigator.language)?.[1] ?? null,
}
