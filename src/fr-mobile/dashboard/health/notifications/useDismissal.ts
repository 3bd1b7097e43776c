import { useRef, useState } from 'react'
import { SessionEndedError, useApiSdk, type Id } from '@/api-sdk/core'
import { useUserDismissForYouNotificationMutation, type ForYouItem } from '@/api-sdk/fr/forYou'
import { showToast, useReducedMotion } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../typed'

export const SLIDE_MS = 300

/**
 * Removes an entry after it has slid out. `leaving` holds the items on their way, not their rows, which the list gives
 * to other items. When the server refuses, the item is back, and the member reads why.
 */
export function useDismissal(onRemove: () => void) {
  const t = useT()
  const { trackEvent } = useTracking()
  const { authHelpers } = useApiSdk().rawApi
  const isReduced = useReducedMotion()
  // A second press may come before the render that shows the first.
  const taken = useRef(new Set<Id>())
  const [leaving, setLeaving] = useState<ReadonlySet<Id>>(new Set())
  const show = () => setLeaving(new Set(taken.current))

  const { mutate } = useUserDismissForYouNotificationMutation({
    onError: (error) =>
      error instanceof SessionEndedError ||
      showToast({ variant: 'negative', message: t('app:notifications.notDismissed') }),
    onSettled(_answer, _error, { itemId }) {
      taken.current.delete(itemId)
      show()
    },
  })

  function remove(item: ForYouItem) {
    if (!authHelpers.loggedIn()) return
    trackEvent({ name: 'for_you_item_dismissed', properties: { item } })
    mutate({ itemId: item.id })
    onRemove()
  }

  function dismiss(item: ForYouItem) {
    if (taken.current.has(item.id)) return
    taken.current.add(item.id)
    show()
    setTimeout(remove, isReduced ? 0 : SLIDE_MS, item)
  }

  return { leaving, dismiss }
}
