import { useEffect } from 'react'
import { useIsBehindLock } from '@/foundation/hooks'
import { onSignOut } from '@/foundation/signOut'
import { rootNavigation } from './rootNavigation'

let waiting: { name: string; params?: object } | undefined
let opensNow = (_name: string) => false

onSignOut(() => (waiting = undefined))

/** Keeps a target until the signed-in screens stand. The last one counts. */
export function openLater(name: string, params?: object) {
  waiting = { name, params }
}

/** For links and notifications, which can come before the sign-in, while the tabs load or behind the lock. */
export function openWhenReady(name: string, params?: object) {
  if (opensNow(name)) rootNavigation.navigate(name, params)
  else openLater(name, params)
}

/**
 * Belongs in the component that draws the signed-in tabs: opens what waits once they stand. For an account without
 * tabs, `only` names the few screens that it can open too; the others go on waiting.
 */
export function useOpenWaiting(ready = true, only?: readonly string[]) {
  const isLocked = useIsBehindLock()
  useEffect(() => {
    if (!ready || isLocked) return undefined
    function open() {
      opensNow = (name) => only?.includes(name) ?? true
      if (!waiting || !opensNow(waiting.name)) return
      const { name, params } = waiting
      waiting = undefined
      rootNavigation.navigate(name, params)
    }
    // At a restart the tabs come with the first frame, and their effects run before those of the navigation.
    const stopListening = rootNavigation.addListener('ready', open)
    if (rootNavigation.isReady()) open()
    return () => {
      stopListening()
      opensNow = () => false
    }
  }, [ready, isLocked, only])
}
