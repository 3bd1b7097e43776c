import { useEffect, useSyncExternalStore } from 'react'
import { observable } from '@/foundation/observable'
import { onSignOut } from '@/foundation/signOut'

const isWanted = observable(false)
onSignOut(() => isWanted.set(false))

/** For whatever shows something of a programme: from then on the member's progress is kept in step with the server. */
export const useWantProgress = () => useEffect(() => isWanted.set(true), [])

export const useIsProgressWanted = () => useSyncExternalStore(isWanted.subscribe, isWanted.get)
