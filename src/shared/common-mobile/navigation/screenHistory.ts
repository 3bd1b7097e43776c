import { useSyncExternalStore } from 'react'
import { observable } from '@/foundation/observable'
import { onSignOut } from '@/foundation/signOut'

interface Visit {
  name: string
  params?: object
}

const history = observable<readonly Visit[]>([])
onSignOut(() => history.set([]))

export const rememberScreen = (visit: Visit) => history.set([visit, ...history.get()])

/** Newest first. A screen that loads on its first opening already finds itself at the front. */
export const getScreenHistory = history.get

/** The focused route, also for what lies outside the navigators. */
export const useCurrentScreenName = () =>
  useSyncExternalStore(history.subscribe, () => history.get()[0]?.name)
