import { useRoute, type NavigationState, type PartialState } from '@react-navigation/native'
import { useEffect } from 'react'
import { dropToasts, showToast } from '@/design-system'
import { translator } from '@/foundation/texts'
import type { CommonTextKey } from '../feature'
import { rootNavigation } from './rootNavigation'

type Route = (NavigationState | PartialState<NavigationState>)['routes'][number]

const t = translator<CommonTextKey>()
const NOTICE = 'unfinished'
const unfinished = new Set<string | undefined>()

/**
 * For a page or a flow that holds what the member has made and not yet sent, such as photos. Whoever has left it for a
 * question, a link or a notification finds it again: no way from there closes it. What is on its way goes on without its
 * page, so that isn't unfinished: a form hands itself over as `sending`.
 */
export function useIsUnfinished(holdsWork: boolean, sending?: { isSending: boolean; isDone?: boolean }) {
  const { key } = useRoute()
  const isUnfinished = holdsWork && !sending?.isSending && !sending?.isDone
  useEffect(() => {
    if (!isUnfinished) return undefined
    unfinished.add(key)
    return () => {
      unfinished.delete(key)
      dropToasts(NOTICE)
    }
  }, [isUnfinished, key])
}

/** The page itself, or the flow that it is a step of. */
const holds = ({ key, state }: Route, isWanted: (key: string | undefined) => boolean): boolean =>
  isWanted(key) || !!state?.routes.some((inner) => holds(inner, isWanted))

/** The uppermost one that lies below a page. What comes from no open page, such as a link, has them all below it. */
export function findUnfinishedBelow<Open extends Route>(routes: Open[], page: string | undefined) {
  const own = page ? routes.findIndex((route) => holds(route, (key) => key === page)) : -1
  const below = own < 0 ? routes : routes.slice(0, own)
  return below.findLast((route) => holds(route, (key) => unfinished.has(key)))
}

function isInFront(page: string) {
  const front = rootNavigation.getRootState()?.routes.at(-1)
  return front !== undefined && holds(front, (key) => key === page)
}
let stopWatching = () => {}

/**
 * Tells why a way to the tabs ends at such a page, and still offers it. On the pages above, to which the same press or the
 * next one may lead, nothing is unfinished.
 */
export function tellUnfinished(page: string, leave: () => void) {
  void Promise.resolve().then(() => {
    stopWatching()
    if (!isInFront(page)) return
    showToast({
      about: NOTICE,
      variant: 'informative',
      message: t('commonMobile:unfinished.kept'),
      action: { label: t('commonMobile:unfinished.leave'), onPress: leave },
      duration: 8000,
    })
    stopWatching = rootNavigation.addListener('state', () => {
      if (!isInFront(page)) dropToasts(NOTICE)
    })
  })
}
