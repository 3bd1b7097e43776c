import { isRefusal } from '../core/errors'
import type { RequestError, Tools } from '../core'

/** Every conversation, their list, the unseen count and the clinic user lie under it. */
export const MEDICAL_CHAT_QUERIES_KEY = 'MEDICAL_CHAT_QUERIES_KEY'
export const MEDICAL_CHAT_CONVERSATIONS_LIST_STALE_TIME = 30_000
export const MEDICAL_CONVERSATIONS_FOR_LIST_QUERY_CACHE_KEY = [
  MEDICAL_CHAT_QUERIES_KEY,
  'useMedicalConversationsQueryForList',
]
export const MEDICAL_CONVERSATIONS_NOT_SEEN_COUNT_QUERY_CACHE_KEY = [
  MEDICAL_CHAT_QUERIES_KEY,
  'useMedicalConversationsNotSeenCountQuery',
]
/** Outside the chat's key: no message refreshes it. */
export const MEDICAL_CONVERSATIONS_COUNT_QUERY_KEY = 'medical_conversations_count'

/**
 * What a write refreshes. A refusal shows that something has changed elsewhere: a consent was withdrawn, which each
 * country keeps in a record of its own, or a specialty has closed. So everything is fetched again before the next try.
 */
export const wholeChat = (_sent: unknown, _tools: Tools, error: RequestError | null) =>
  isRefusal(error) ? [[]] : [[MEDICAL_CHAT_QUERIES_KEY]]

/** An answer that is still on its way would show the conversation as it was before. */
export const cancelChatFetches = (cache: Tools['cache']) =>
  cache.cancelQueries({ queryKey: [MEDICAL_CHAT_QUERIES_KEY] })

/** Refreshes what lies under the key, unless the write was refused and so has changed nothing. */
export const afterSuccess =
  (...key: string[]) =>
  (_sent: unknown, _tools: Tools, error: RequestError | null) =>
    isRefusal(error) ? [] : [key]

export const allAfterSuccess = afterSuccess()
