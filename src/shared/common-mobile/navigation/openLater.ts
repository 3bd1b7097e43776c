import { useEffect } from 'react'
import { useIsBehindLock } from '@/foundation/hooks'
import { onSignOut } from '@/foundation/signOut'
import { openAbove } from './openAbove'
import { rootNavigation } from './rootNavigation'

interface Waiting {
  name: string
  params?: object
  /** It opens by itself, without a press. */
  isWarning: boolean
}

let waiting: Waiting[] = []
let opensNow = (_name: string) => false

/** So soon after a page has opened, its own requests may have found that the session is over. */
const FOUND_OUT_MS = 60_000
let lastOpened: { target: Waiting; at: number } | undefined

// An ending that the member didn't ask for leaves what they wanted to see, as it leaves their unsent papers. Both go
// when somebody else signs in.
onSignOut(({ keepsUnsent }) => {
  const { target, at = 0 } = lastOpened ?? {}
  if (!keepsUnsent) waiting = []
  else if (target && Date.now() - at < FOUND_OUT_MS) waiting = [target, ...waiting]
  lastOpened = undefined
})

/** What a link or a notification leads to comes before what opens by itself. */
export const isAnythingWaiting = () => waiting.length > 0

function openNow(target: Waiting) {
  lastOpened = { target, at: Date.now() }
  openAbove(rootNavigation, target.name, target.params)
}

/** Keeps a target until the signed-in screens stand. The last one then lies on top, but for a warning. */
export function openLater(name: string, params?: object, isWarning = false) {
  waiting = [...waiting, { name, params, isWarning }].sort(
    (a, b) => Number(a.isWarning) - Number(b.isWarning),
  )
}

/**
 * For links and notifications, which can come before the sign-in, while the tabs load or behind the lock. They open above
 * whatever the member is doing, who then goes back to it. A tab can't: the way to one closes what lies above the tabs.
 */
export function openWhenReady(name: string, params?: object, isWarning = false) {
  if (opensNow(name)) openNow({ name, params, isWarning })
  else openLater(name, params, isWarning)
}

/** Something lies above the tabs, and the way over one of them would close it. */
export const isAwayFromTabs = () =>
  rootNavigation.isReady() && (rootNavigation.getRootState()?.index ?? 0) > 0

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
      const due = waiting.filter(({ name }) => opensNow(name))
      waiting = waiting.filter((target) => !due.includes(target))
      due.forEach(openNow)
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
