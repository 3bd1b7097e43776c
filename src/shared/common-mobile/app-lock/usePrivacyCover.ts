import { useEffect } from 'react'
import { appState } from '@/platform/appState'
import { privacyCover } from '@/platform/privacyCover'
import { useIsAway } from '@/foundation/hooks'

let holders = 0

// On the next turn, so that the lock is drawn before the cover goes.
export const hideCoverSoon = () => void setTimeout(() => privacyCover.hide())

/** Covers the app whenever it is left, until the function that it returns is called and nobody else holds it. */
export function holdPrivacyCover() {
  const stopWatching = appState.onReturn(hideCoverSoon)
  holders++
  privacyCover.setEnabled(true)
  return () => {
    stopWatching()
    privacyCover.setEnabled(--holders > 0)
  }
}

/**
 * For what shows a secret: the system saves a picture of an app that is left. While this gives true, draw no
 * secret either, since a browser has no cover and a sheet may lie above the phone's.
 * It stays true until the lock is lifted.
 */
export function usePrivacyCover() {
  useEffect(holdPrivacyCover, [])
  return useIsAway()
}
