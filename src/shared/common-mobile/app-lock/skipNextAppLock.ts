import { device } from '@/platform/device'

let isSkipArmed = false

/**
 * Android's pickers are other apps, so opening one counts as leaving. Call the function that this returns once the
 * picker has answered: if it never opened, the next real departure would otherwise leave the app unlocked.
 */
export function skipNextAppLockOnAndroid() {
  isSkipArmed = device.os === 'android'
  return () => void (isSkipArmed = false)
}

/** Whether this departure is to be skipped. The next one isn't. */
export function takeSkip() {
  const wasArmed = isSkipArmed
  isSkipArmed = false
  return wasArmed
}
