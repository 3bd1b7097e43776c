import { useRef } from 'react'
import { isSameId, useApiSdk, type Id } from '@/api-sdk/core'
import { useForYouCardsQuery, type ForYouItem } from '@/api-sdk/fr/forYou'
import { useDismissForYouCard } from './actions'

/** For the player: whoever has seen half of a film no longer needs the card that led to it. */
export function useDismissWatchedCard(itemId: Id | undefined) {
  const { queryClient } = useApiSdk()
  const dismiss = useDismissForYouCard()
  const isDismissed = useRef(false)

  /** Takes the furthest point so far, from 0 to 1. */
  return function onMaxProgress(progress: number) {
    if (progress < 0.5 || itemId === undefined || isDismissed.current) return
    const item = [false, true]
      .flatMap((showAll) => queryClient.getQueryData<ForYouItem[]>(useForYouCardsQuery.getKey(showAll)) ?? [])
      .find(({ id }) => isSameId(id, itemId))
    if (!item) return
    // One try for each visit: a member who is watching should read of a failure once at most.
    isDismissed.current = true
    dismiss(item)
  }
}
