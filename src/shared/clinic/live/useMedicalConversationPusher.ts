import { useQueryClient } from '@tanstack/react-query'
import { useCallback, useEffect, useRef, useState, useSyncExternalStore } from 'react'
import { MEDICAL_CHAT_QUERIES_KEY } from '@/api-sdk/clinic/keys'
import { useCurrentUserId } from '@/api-sdk/core'
import { useInterval, useIsAway } from '@/foundation/hooks'
import type { LiveClient } from '@/platform/liveChannels'
import { followConversation } from './followConversation'

const UNHEARD_REFRESH_MS = 60_000
const noChanges = () => () => {}

/** Follows a conversation while the client is connected, so each reconnection subscribes anew. */
export function useMedicalConversationPusher({
  pusher,
  medicalConversationId,
}: {
  pusher?: LiveClient
  medicalConversationId?: string | null
}) {
  const cache = useQueryClient()
  const userId = useCurrentUserId()
  const isConnected = useSyncExternalStore(pusher?.onStateChange ?? noChanges, () => !!pusher?.isConnected())
  const [typingRemoteUserId, onTyping] = useState<string>()
  const following = useRef<ReturnType<typeof followConversation>>(undefined)

  useEffect(() => {
    if (!pusher || !isConnected || !medicalConversationId || !userId) return
    following.current = followConversation({ pusher, medicalConversationId, userId, cache, onTyping })
    return () => {
      following.current?.leave()
      following.current = undefined
    }
  }, [pusher, isConnected, medicalConversationId, userId, cache])

  // Without the channel nobody tells of an answer, and the member may be waiting for it on the open page.
  function refreshUnheard() {
    if (!following.current?.isHeard()) void cache.invalidateQueries({ queryKey: [MEDICAL_CHAT_QUERIES_KEY] })
  }
  const isRead = !useIsAway() && medicalConversationId
  useInterval(refreshUnheard, isRead ? UNHEARD_REFRESH_MS : null)

  const localUserIsTyping = useCallback(() => following.current?.localUserIsTyping(), [])

  return { localUserIsTyping, typingRemoteUserId, isConnected }
}
