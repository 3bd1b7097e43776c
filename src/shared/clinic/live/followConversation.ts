import type { QueryClient } from '@tanstack/react-query'
import { cancelChatFetches, MEDICAL_CHAT_QUERIES_KEY } from '@/api-sdk/clinic/keys'
import type { Id } from '@/api-sdk/core'
import { SUBSCRIBED, type LiveClient } from '@/platform/liveChannels'

const TYPING_EVENT = 'client-typing-updated'
const LOCAL_TYPING_MS = 5000
const REMOTE_TYPING_MS = 30_000
const REFRESH_AFTER_QUIET_MS = 1000
const REFRESH_AT_LATEST_MS = 5000

interface Following {
  pusher: LiveClient
  medicalConversationId: string
  userId: Id
  cache: QueryClient
  onTyping(remoteUserId: string | undefined): void
}

function timer(milliseconds: number, onEnd: () => void) {
  let id: ReturnType<typeof setTimeout> | undefined
  function stop() {
    clearTimeout(id)
    id = undefined
  }
  function restart() {
    stop()
    id = setTimeout(() => {
      stop()
      onEnd()
    }, milliseconds)
  }
  return { stop, restart, isRunning: () => id !== undefined }
}

/** One stay on a conversation's channel. Events carry no messages: they only say that there is more to fetch. */
export function followConversation({ pusher, medicalConversationId, userId, cache, onTyping }: Following) {
  let typist: string | undefined
  let hasNews = false

  const quiet = timer(REFRESH_AFTER_QUIET_MS, refresh)
  const deadline = timer(REFRESH_AT_LATEST_MS, refresh)
  const remoteTyping = timer(REMOTE_TYPING_MS, () => showTypist(undefined))
  const localTyping = timer(LOCAL_TYPING_MS, () => announceTyping(false))
  const channel = pusher.subscribe(`private-medical-chat-conversation-${medicalConversationId}`, onEvent)

  function refresh() {
    quiet.stop()
    deadline.stop()
    hasNews = false
    for (const key of [MEDICAL_CHAT_QUERIES_KEY, 'user']) void cache.invalidateQueries({ queryKey: [key] })
  }

  function refreshSoon() {
    quiet.restart()
    if (!deadline.isRunning()) deadline.restart()
  }

  function showTypist(id: string | undefined) {
    typist = id
    if (id) remoteTyping.restart()
    else remoteTyping.stop()
    onTyping(id)
  }

  function announceTyping(isTyping: boolean) {
    channel.trigger(TYPING_EVENT, { source_user_id: userId, is_typing: isTyping })
  }

  function onEvent(event: string, data: unknown) {
    // Nobody tells of what was written before the channel let us in, or while the connection was lost.
    if (event === SUBSCRIBED) return refreshSoon()

    const { source_user_id, is_typing } = (data ?? {}) as { source_user_id?: Id; is_typing?: boolean }
    const sender = String(source_user_id ?? '')
    if (!sender || sender === String(userId)) return

    if (event !== TYPING_EVENT) {
      hasNews = true
      void cancelChatFetches(cache)
      refreshSoon()
    } else if (is_typing) showTypist(sender)
    else if (sender === typist) showTypist(undefined)
  }

  return {
    isHeard: channel.isSubscribed,
    localUserIsTyping() {
      if (!channel.isSubscribed()) return
      if (!localTyping.isRunning()) announceTyping(true)
      localTyping.restart()
    },
    leave() {
      // The list behind the conversation must still learn of it, and its fetch may have been cancelled.
      if (hasNews) refresh()
      for (const one of [quiet, deadline, localTyping]) one.stop()
      showTypist(undefined)
      channel.leave()
    },
  }
}
