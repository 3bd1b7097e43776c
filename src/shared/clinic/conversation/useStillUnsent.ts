import { useEffect } from 'react'
import { useMedicalConversationsForListQuery } from '@/api-sdk/clinic/conversations'
import { MEDICAL_CHAT_CONVERSATIONS_LIST_STALE_TIME } from '@/api-sdk/clinic/keys'
import { listedSoFar } from '@/api-sdk/core'
import { findHolding, noteFirstArrived } from './firstMessages'
import { markOf, outbox, useUnsent } from './outbox'

/**
 * The messages that weren't sent, once the server's list has answered. What has lost its answer, or was on its way as the
 * app ended, may have arrived all the same, which that list tells.
 */
export function useStillUnsent() {
  const unsent = useUnsent()
  const { data, isLoading } = useMedicalConversationsForListQuery({
    enabled: unsent.length > 0,
    staleTime: MEDICAL_CHAT_CONVERSATIONS_LIST_STALE_TIME,
  })
  useEffect(() => {
    const conversations = listedSoFar(data)
    for (const { target, message } of unsent) {
      const home = findHolding([markOf(message)], conversations)
      if (!home) continue
      if (!target.medicalConversationId) noteFirstArrived(target, home.id)
      // The conversation's own page may not have heard of it yet, and goes on showing it.
      outbox.note(message._id, { error: false, received: true })
    }
  }, [data, unsent])
  return isLoading ? [] : unsent
}
