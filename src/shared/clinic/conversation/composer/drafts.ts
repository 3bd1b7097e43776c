import { onSignOut } from '@/foundation/signOut'

/**
 * What a member is typing outlasts the page: a programme that a professional has proposed closes the conversation on
 * its way. It is about their health, so no disk keeps it.
 */
const drafts = new Map<string, { current: string }>()
onSignOut(() => drafts.clear())

/** What was being written before a conversation began belongs to it from then on. */
export function keepDraft(conversationId: string, draft: { current: string }) {
  if (!drafts.get(conversationId)?.current.trim()) drafts.set(conversationId, draft)
}

/** Without a draft the field begins with the prepared words. A conversation that is still to begin keeps none. */
export function draftOf(conversationId: string | undefined, prepared = '') {
  const kept = conversationId && drafts.get(conversationId)
  if (kept && kept.current.trim()) return kept
  const draft = { current: prepared }
  if (conversationId) drafts.set(conversationId, draft)
  return draft
}
