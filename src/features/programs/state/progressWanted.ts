import { useEffect, useSyncExternalStore } from 'react'
import { onSignOut } from '@/foundation/signOut'

let isWanted = false
const listeners = new Set<() => void>()

function set(wanted: boolean) {
  if (isWanted === wanted) return
  isWanted = wanted
  for (const listener of listeners) listener()
}
onSignOut(() => set(false))

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** For whatever shows something of a programme: from then on the member's progress is kept in step with the server. */
export const useWantProgress = () => useEffect(() => set(true), [])

export const useIsProgressWanted = () => useSyncExternalStore(subscribe, () => isWanted)
