import { useMemo, useSyncExternalStore } from 'react'
import { fitShape } from '@/api-sdk/core/shape'
import { observable } from '@/foundation/observable'
import { onSignOut } from '@/foundation/signOut'
import { storage } from '@/foundation/storage'
import { removeCopy } from '@/shared/common-mobile/papers/sending/copies'
import { UNSENT_MESSAGES_KEY } from '@/shared/common-mobile/session/keptAtSignOut'
import { subjectOf } from '../conversationRoute'
import type { ChatMessage } from '../messages/ChatMessage'
import type { ConversationTarget } from '../routes'

interface Written {
  target: ConversationTarget
  message: ChatMessage
  /** The member has closed the notice of it. */
  isHushed?: boolean
}

/**
 * By what a message is known here and on the server: that gives one with a file an id of its own, but keeps the file's name,
 * which no other file has.
 */
export const markOf = ({ _id, file, attachment }: Pick<ChatMessage, '_id' | 'file' | 'attachment'>) =>
  file?.fileName ?? attachment?.filename ?? _id

const isKept = ({ message }: Written) => !message.received

/** The envelopes of files. Each goes from the phone once its message is no longer kept. */
const envelopesOf = (all: Written[]) =>
  all.filter(isKept).flatMap(({ message }) => message.file?.fileUri ?? [])

/** What was on its way as the app or the session ended may have arrived. Sent again, it is stored once all the same. */
const unsentOf = (all: Written[]) =>
  all.filter(isKept).map((one) => ({ ...one, message: { ...one.message, pending: false, error: true } }))

const shape = [
  { target: {}, message: { _id: 'string', text: 'string', createdAt: 'string', user: { _id: 'string' } } },
] as const

/** What another version of the app has left must not keep the member from their doctors. */
function restore() {
  const stored = fitShape<Written[]>(storage.getObject(UNSENT_MESSAGES_KEY) ?? [], shape)
  return unsentOf(stored.fits ? stored.value : []).map((one) => ({
    ...one,
    message: { ...one.message, createdAt: new Date(one.message.createdAt) },
  }))
}

const written = observable<Written[]>(restore())

function change(next: Written[]) {
  const unsent = next.filter(isKept)
  if (unsent.length) storage.setObject(UNSENT_MESSAGES_KEY, unsent)
  else storage.remove(UNSENT_MESSAGES_KEY)
  const envelopes = envelopesOf(next)
  for (const uri of envelopesOf(written.get())) if (!envelopes.includes(uri)) void removeCopy(uri)
  written.set(next)
}
// They wait for their owner as unsent papers do, and go with those.
onSignOut(({ keepsUnsent }) => change(keepsUnsent ? unsentOf(written.get()) : []))

const edit = (isMeant: (one: Written) => boolean, edited: (one: Written) => Written) =>
  change(written.get().map((one) => (isMeant(one) ? edited(one) : one)))

const isAbout =
  (subject: string) =>
  ({ target }: Written) =>
    subjectOf(target) === subject

const messagesOf = (all: Written[], subject: string) =>
  all.filter(isAbout(subject)).map(({ message }) => message)

/**
 * What the member has written to the doctors, newest first, until the server's own copy shows. Whoever sends notes here
 * what became of it, so every page tells the same, also after a restart. The phone keeps it encrypted.
 */
export const outbox = {
  read: (subject: string) => messagesOf(written.get(), subject),

  isUnsent: (id: string) => written.get().some(({ message }) => message._id === id && message.error),

  onChange: written.subscribe,

  /** What is sent again keeps its place. */
  add(message: ChatMessage, target: ConversationTarget) {
    if (written.get().some((one) => one.message._id === message._id)) outbox.note(message._id, message)
    else change([{ target, message }, ...written.get()])
  },

  /** The member hears of it anew, also if they had closed the notice. */
  note: (id: string, state: Partial<ChatMessage>) =>
    edit(
      ({ message }) => message._id === id,
      ({ target, message }) => ({ target, message: { ...message, ...state } }),
    ),

  hush: (subject: string) => edit(isAbout(subject), (one) => ({ ...one, isHushed: true })),

  /** What begins a conversation belongs to it from then on. */
  move: (subject: string, medicalConversationId: string) =>
    edit(isAbout(subject), (one) => ({ ...one, target: { medicalConversationId } })),

  forget(stored: ChatMessage[]) {
    const marks = stored.map(markOf)
    const left = written.get().filter(({ message }) => !marks.includes(markOf(message)))
    if (left.length < written.get().length) change(left)
  },

  clear: () => change([]),
}

const useOutbox = () => useSyncExternalStore(written.subscribe, written.get)

export function useWritten(subject: string) {
  const all = useOutbox()
  return useMemo(() => messagesOf(all, subject), [all, subject])
}

export function useUnsent() {
  const all = useOutbox()
  return useMemo(() => all.filter(({ message }) => message.error), [all])
}
