import { useQueryClient } from '@tanstack/react-query'
import { useCallback, useEffect, useRef, useState, useSyncExternalStore } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import type { LiveClient } from '@/platform/liveChannels'
import { followConversation } from './followConversation'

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

  const localUserIsTyping = useCallback(() => following.current?.localUserIsTyping(), [])

  return { localUserIsTyping, typingRemoteUserId, isConnected }
}
