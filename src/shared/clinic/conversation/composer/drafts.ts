import { onSignOut } from '@/foundation/signOut'

/**
 * What a member is typing outlasts the page: whoever looks something up in the app leaves the conversation first. It is
 * about their health, so no disk keeps it. When a sign-in ends unasked, it waits for its owner.
 */
const drafts = new Map<string, { current: string }>()
onSignOut(({ keepsUnsent }) => !keepsUnsent && drafts.clear())

const keyOf = (subject: string, prepared = '') => `${subject} ${prepared}`

/** What was being written before a conversation began belongs to it from then on. */
export function keepDraft(conversationId: string, draft: { current: string }) {
  for (const [key, one] of drafts) if (one === draft) drafts.delete(key)
  const key = keyOf(conversationId)
  if (!drafts.get(key)?.current.trim()) drafts.set(key, draft)
}

/** By `subjectOf`. The field begins with the prepared words, and each such question has a draft of its own. */
export function draftOf(subject: string, prepared?: string) {
  const key = keyOf(subject, prepared)
  const kept = drafts.get(key)
  if (kept?.current.trim()) return kept
  const draft = { current: prepared ?? '' }
  drafts.set(key, draft)
  return draft
}
