import { device } from '@/platform/device'
import { generateStringIdentifier } from './identifiers'
import { storage } from './storage'

const FINGERPRINT_KEY = '@CommonMobile:deviceFingerprint'

export const isRunningOnEmulator = () => device.isEmulator

/** The same for as long as the app is installed. It is drawn at random, so it tells nothing about the phone. */
export function getDeviceFingerprint() {
  const known = storage.getString(FINGERPRINT_KEY)
  if (known) return known
  const fingerprint = generateStringIdentifier()
  storage.setString(FINGERPRINT_KEY, fingerprint)
  return fingerprint
}
