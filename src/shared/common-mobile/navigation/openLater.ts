import { use, useEffect } from 'react'
import { useIsBehindLock } from '@/foundation/hooks'
import { onSignOut } from '@/foundation/signOut'
import { openAbove } from './openAbove'
import { rootNavigation } from './rootNavigation'
import { firstRoute } from './routes'
import { ScreensContext } from './screens'

/** What led there: something that the member pressed, or a warning, which opens by itself. */
type Cause = 'link' | 'notification' | 'warning'

interface Waiting {
  name: string
  params?: object
  cause: Cause
}

let waiting: Waiting[] = []
let opensNow = (_target: Waiting) => false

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
export function openLater(name: string, params?: object, cause: Cause = 'link') {
  waiting = [...waiting, { name, params, cause }].sort(
    (a, b) => Number(a.cause === 'warning') - Number(b.cause === 'warning'),
  )
}

/**
 * For links and notifications, which can come before the sign-in, while the tabs load or behind the lock. They open above
 * whatever the member is doing, who then goes back to it. A tab can't: a link to one closes what lies above the tabs,
 * and a notification waits until the member is back at them.
 */
export function openWhenReady(name: string, params?: object, cause: Cause = 'link') {
  const target = { name, params, cause }
  if (opensNow(target)) openNow(target)
  else openLater(name, params, cause)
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
  const table = use(ScreensContext)?.table
  useEffect(() => {
    if (!ready || isLocked) return undefined
    const leadsToTabs = (name: string) => [name, table?.get(name)?.in].includes(firstRoute(true))
    function open() {
      opensNow = ({ name, cause }) =>
        (only?.includes(name) ?? true) && !(cause === 'notification' && leadsToTabs(name) && isAwayFromTabs())
      const due = waiting.filter(opensNow)
      waiting = waiting.filter((target) => !due.includes(target))
      due.forEach(openNow)
    }
    // At a restart the tabs come with the first frame, and their effects run before those of the navigation.
    const stops = [rootNavigation.addListener('ready', open), rootNavigation.addListener('state', open)]
    if (rootNavigation.isReady()) open()
    return () => {
      stops.forEach((stop) => stop())
      opensNow = () => false
    }
  }, [ready, isLocked, only, table])
}
