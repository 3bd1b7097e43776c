import { useSyncExternalStore } from 'react'
import { onSignOut } from '@/foundation/signOut'

interface Visit {
  name: string
  params?: object
}

const history: Visit[] = []
const listeners = new Set<() => void>()

onSignOut(() => (history.length = 0))

export function rememberScreen(visit: Visit) {
  history.unshift(visit)
  for (const listener of listeners) listener()
}

/** Newest first. A screen that loads on its first opening already finds itself at the front. */
export const getScreenHistory = (): readonly Visit[] => history

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** The focused route, also for what lies outside the navigators. */
export const useCurrentScreenName = () => useSyncExternalStore(subscribe, () => history[0]?.name)
