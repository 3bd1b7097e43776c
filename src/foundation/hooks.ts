import { useEffect, useRef, useSyncExternalStore } from 'react'
import { appState } from '@/platform/appState'
import { lockGate } from '@/platform/lockGate'

/** A holder that keeps its identity and always has the value of the latest render. */
export function useLatest<Value>(value: Value): { readonly current: Value } {
  const holder = useRef(value)
  // Set while rendering, so that functions which read it during this same render already see it.
  // oxlint-disable-next-line react/refs
  holder.current = value
  return holder
}

/** A new callback doesn't restart the timer. `null` pauses it. */
export function useInterval(callback: () => void, milliseconds: number | null) {
  const latest = useLatest(callback)
  useEffect(() => {
    if (milliseconds === null) return
    const timer = setInterval(() => latest.current(), milliseconds)
    return () => clearInterval(timer)
  }, [latest, milliseconds])
}

export const useAppState = () => useSyncExternalStore(appState.onChange, appState.current)

export const useIsBehindLock = () => useSyncExternalStore(lockGate.onChange, lockGate.isClosed)

/** The app is locked or out of sight, such as during a call. */
export function useIsAway() {
  const state = useAppState()
  return useIsBehindLock() || state === 'background' || state === 'inactive'
}

/** For what the lock can't cover, such as a sound or the microphone. */
export function useOnLock(action: () => void) {
  const latest = useLatest(action)
  useEffect(() => lockGate.onChange(() => lockGate.isClosed() && latest.current()), [latest])
}

/** For work that outlasts a press: the member may have left before it ends. */
export function useIsMounted(): { readonly current: boolean } {
  const isMounted = useRef(false)
  useEffect(() => {
    isMounted.current = true
    return () => void (isMounted.current = false)
  }, [])
  return isMounted
}
