import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useRef, type ReactNode } from 'react'
import { useApiSdk, type Id } from '@/api-sdk/core'
import { useViewForYouItemMutation, type ForYouItem } from '@/api-sdk/fr/forYou'
import { useLatest } from '@/foundation/hooks'
import { neededContext } from '@/foundation/neededContext'
import { appState } from '@/platform/appState'
import { lockGate } from '@/platform/lockGate'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'

type MarkAsViewed = (item: ForYouItem) => void

const [MarkAsViewedContext, useMarkForYouItemAsViewed] = neededContext<MarkAsViewed>(
  'useMarkForYouItemAsViewed must be used within a SaveViewedItemsWhenLeaving',
)
export { useMarkForYouItemAsViewed }

/** Gathers what comes into view, and tells the server once the member leaves the screen or the app. */
export function SaveViewedItemsWhenLeaving({ children }: { children: ReactNode }) {
  const { trackEvent } = useTracking()
  const { mutate } = useViewForYouItemMutation()
  const { authHelpers } = useApiSdk().rawApi
  // Of this visit: an item comes into view again when the member scrolls or returns to the list.
  const seen = useRef(new Set<Id>())
  const pending = useRef<Id[]>([])

  const send = useLatest(() => {
    const itemsIds = pending.current
    pending.current = []
    // A sign-out closes the screen too. What staff see in a member's account stays new to the member.
    if (itemsIds.length && authHelpers.loggedIn() && !authHelpers.superview) mutate({ itemsIds })
  })
  useFocusEffect(useCallback(() => () => send.current(), [send]))
  useEffect(() => appState.onChange((state) => state === 'background' && send.current()), [send])

  const markAsViewed = useCallback<MarkAsViewed>(
    (item) =>
      // Nothing is seen behind the lock.
      lockGate.whenOpen(() => {
        trackEvent({ name: 'for_you_item_viewed', properties: { item } })
        if (!seen.current.has(item.id)) pending.current.push(item.id)
        seen.current.add(item.id)
      }),
    [trackEvent],
  )
  return <MarkAsViewedContext value={markAsViewed}>{children}</MarkAsViewedContext>
}
