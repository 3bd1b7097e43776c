import { timestamp } from '@/foundation/dates'
import { device } from '@/platform/device'

/** Time for a picture, or for a payment's approval in the bank's app. */
const LONGEST_ABSENCE_MS = 3 * 60_000

let isSkipArmed = false

/**
 * Android's pickers are other apps, so opening one counts as leaving. Call the function that this returns once the
 * picker has answered: if it never opened, the next real departure would otherwise leave the app unlocked.
 */
export function skipNextAppLockOnAndroid() {
  isSkipArmed = device.os === 'android'
  return () => void (isSkipArmed = false)
}

/**
 * For a departure that is to be skipped, gives what tells on the return whether it lasted too long for that. The next
 * departure isn't skipped.
 */
export function takeSkip() {
  if (!isSkipArmed) return undefined
  isSkipArmed = false
  // Whoever holds the phone can set its clock, and the other one may rest while the phone sleeps.
  const [date, time] = [timestamp(), performance.now()]
  return () => Math.max(Math.abs(timestamp() - date), performance.now() - time) > LONGEST_ABSENCE_MS
}
