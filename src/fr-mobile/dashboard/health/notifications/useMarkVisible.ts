import { useEffect, useRef } from 'react'
import type { Id } from '@/api-sdk/core'
import { useLatest } from '@/foundation/hooks'
import { isCareNotification, type NotificationEntry } from './entries'
import { useMarkForYouItemAsViewed } from './SaveViewedItemsWhenLeaving'

/**
 * Marks each item that comes into view. The list reports changes of places only, and once an entry is removed, the
 * next ones come into places that were in view before.
 */
export function useMarkVisible(notifications: readonly NotificationEntry[]) {
  const markAsViewed = useMarkForYouItemAsViewed()
  const places = useRef<number[]>([])
  const visible = useRef(new Set<Id>())

  const mark = useLatest(() => {
    const entries = places.current.flatMap((place) => notifications[place] ?? [])
    for (const entry of entries)
      if (!isCareNotification(entry) && !visible.current.has(entry.id)) markAsViewed(entry)
    visible.current = new Set(entries.map(({ id }) => id))
  })
  useEffect(() => mark.current(), [mark, notifications])

  return ({ viewableItems }: { viewableItems: { index: number | null }[] }) => {
    places.current = viewableItems.flatMap(({ index }) => index ?? [])
    mark.current()
  }
}
