import { appState } from '@/platform/appState'
import { lockGate } from '@/platform/lockGate'

/** Tells of whatever takes the app from the screen: a call, the lock, another app or a hidden page. */
export function onInterruption(listener: () => void) {
  const stops = [
    appState.onChange((state) => state !== 'active' && listener()),
    lockGate.onChange(() => lockGate.isClosed() && listener()),
  ]
  return () => stops.forEach((stop) => stop())
}
