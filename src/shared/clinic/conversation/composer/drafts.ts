import { onSignOut } from '@/foundation/signOut'
import { storage } from '@/foundation/storage'
import { appState } from '@/platform/appState'
import { DRAFTS_KEY } from '@/shared/common-mobile/session/keptAtSignOut'

interface Draft {
  current: string
  /** The words that the field began with: as long as they stand alone, the member has written nothing. */
  prepared?: string
}

/**
 * What a member is typing outlasts the page: whoever looks something up in the app leaves the conversation first. It
 * outlasts the app too, which the phone may end once it is left, and lies there encrypted like what couldn't be sent. When
 * a sign-in ends unasked, it waits for its owner.
 */
const drafts = new Map(storage.getObject<[string, Draft][]>(DRAFTS_KEY))
onSignOut(({ keepsUnsent }) => !keepsUnsent && drafts.clear())
appState.onChange((state) => state !== 'active' && saveDrafts())

/** Also when a page is left: a sign-out asks first while one is stored. */
export function saveDrafts() {
  const begun = [...drafts].filter(([, { current, prepared }]) => current.trim() && current !== prepared)
  if (begun.length) storage.setObject(DRAFTS_KEY, begun)
  else storage.remove(DRAFTS_KEY)
}

const keyOf = (subject: string, prepared = '') => `${subject} ${prepared}`

/** What was being written before a conversation began belongs to it from then on. */
export function keepDraft(conversationId: string, draft: Draft) {
  for (const [key, one] of drafts) if (one === draft) drafts.delete(key)
  const key = keyOf(conversationId)
  if (!drafts.get(key)?.current.trim()) drafts.set(key, draft)
}

/** By `subjectOf`. The field begins with the prepared words, and each such question has a draft of its own. */
export function draftOf(subject: string, prepared?: string) {
  const key = keyOf(subject, prepared)
  const kept = drafts.get(key)
  if (kept?.current.trim()) return kept
  const draft = { current: prepared ?? '', prepared }
  drafts.set(key, draft)
  return draft
}

/** For a conversation that is deleted, or for all of them. */
export function forgetDrafts(conversationId?: string) {
  const start = conversationId ? keyOf(conversationId) : ''
  for (const [key, draft] of drafts) if (key.startsWith(start)) draft.current = ''
  saveDrafts()
}
