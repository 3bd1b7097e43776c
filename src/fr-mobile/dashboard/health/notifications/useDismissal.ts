import { useRef, useState } from 'react'
import type { Id } from '@/api-sdk/core'
import { useUserDismissForYouNotificationMutation, type ForYouItem } from '@/api-sdk/fr/forYou'
import { useReducedMotion } from '@/design-system'
import { useSendDismissal } from '../for-you/actions'

export const SLIDE_MS = 300

/**
 * Removes an entry after it has slid out. `leaving` holds the items on their way, not their rows, which the list gives
 * to other items.
 */
export function useDismissal(onRemove: () => void) {
  const isReduced = useReducedMotion()
  // A second press may come before the render that shows the first.
  const taken = useRef(new Set<Id>())
  const [leaving, setLeaving] = useState<ReadonlySet<Id>>(new Set())
  const show = () => setLeaving(new Set(taken.current))
  const send = useSendDismissal(useUserDismissForYouNotificationMutation, (id) => {
    taken.current.delete(id)
    show()
  })

  function dismiss(item: ForYouItem) {
    if (taken.current.has(item.id)) return
    taken.current.add(item.id)
    show()
    const remove = () => {
      send(item)
      onRemove()
    }
    setTimeout(remove, isReduced ? 0 : SLIDE_MS)
  }

  return { leaving, dismiss }
}
