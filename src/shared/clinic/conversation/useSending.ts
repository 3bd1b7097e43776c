import { useCallback, useEffect, useId, useRef, useState } from 'react'
import {
  useCreateMedicalConversationMutation,
  useReplyMedicalConversationMutation,
} from '@/api-sdk/clinic/conversations'
import { authHelpers } from '@/api-sdk/core'
import { dropToasts, showToast } from '@/design-system'
import { useIsRouteFocused } from '@/design-system/screen/surroundings'
import { useIsMounted, useLatest } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { onSignOut } from '@/foundation/signOut'
import { failureText } from '@/shared/common-mobile/forms/failures'
import { subjectOf } from '../conversationRoute'
import { useEncryptBody, useEncryptNote } from '../messages/bodies'
import type { ChatMessage } from '../messages/ChatMessage'
import type { ConversationTarget } from '../routes'
import { useT, type ClinicT } from '../typed'
import { MissingKeyError } from '../useEncryptionForKivoClinicMember'
import { useFirstMessages } from './firstMessages'

interface Options extends ConversationTarget {
  /** Goes to the doctors alone, with the message that creates the conversation. */
  initialNote?: string
  onCreated(medicalConversationId: string): void
  onMissingKeys(): void
}

const loggedAs = (line: string) => (error: unknown) => {
  Logger.error(line, { error })
  throw error
}

/** Gives the function that brings one message to the server. Calls must not overlap. */
function useDelivery({ medicalConversationId, specialty, topic, initialNote, onCreated }: Options) {
  const encryptBody = useEncryptBody()
  const encryptNote = useEncryptNote()
  const create = useCreateMedicalConversationMutation().mutateAsync
  const reply = useReplyMedicalConversationMutation().mutateAsync
  // The next message in line needs the new id before any render has happened.
  const createdId = useRef<string>(undefined)
  const firstMessages = useFirstMessages({ specialty, topic })

  function adopt(id: string | undefined) {
    createdId.current = id
    if (id) onCreated(id)
    return id
  }

  async function createMedicalConversation(text: string, messageId: string) {
    const [internalEncryptedBody, internalEncryptedNote] = await Promise.all([
      encryptBody(text, messageId),
      initialNote ? encryptNote(initialNote) : undefined,
    ]).catch(loggedAs('Failed to createMedicalConversation'))
    const message = { specialty, topic, messageId, internalEncryptedBody, internalEncryptedNote }
    return firstMessages.open(messageId, () => create(message))
  }

  async function replyToMedicalConversation(text: string, messageId: string, id: string) {
    const internalEncryptedBody = await encryptBody(text, messageId)
    await reply({ medicalConversationId: id, messageId, internalEncryptedBody })
  }

  return async ({ _id, text }: ChatMessage) => {
    const id = medicalConversationId ?? createdId.current ?? adopt(await firstMessages.findOpened(_id))
    if (id)
      await replyToMedicalConversation(text, _id, id).catch(loggedAs('Failed to replyToMedicalConversation'))
    else adopt(await createMedicalConversation(text, _id))
  }
}

/** What wasn’t sent, by the subject of its conversation. No disk keeps it. */
const unsent = new Map<string, ChatMessage[]>()
onSignOut(() => unsent.clear())

/** It can still be sent from a toast after its page has closed. */
function noteSent({ _id }: ChatMessage) {
  for (const [subject, messages] of unsent)
    unsent.set(
      subject,
      messages.filter((one) => one._id !== _id),
    )
}

/** The words are kept nowhere else, so the toast doesn’t go by itself. One speaks for all that a page has written. */
function offerAnotherTry(about: string, failure: unknown, t: ClinicT, sendAgain: () => void) {
  dropToasts(about)
  showToast({
    about,
    variant: 'negative',
    message: failureText(failure, t('medicalChat:conversation.sendingFailed')),
    action: { label: t('medicalChat:conversation.sendAgain'), onPress: sendAgain },
    duration: null,
  })
}

/**
 * The messages written during this visit, newest first, with those that an earlier one couldn’t send. They leave one
 * by one, so only one can create the conversation.
 */
export function useSending(options: Options) {
  const isInFront = useIsRouteFocused()
  const latest = useLatest({ ...options, deliver: useDelivery(options), t: useT(), isInFront })
  const isMounted = useIsMounted()
  const subject = subjectOf(options)
  const formerSubject = useRef(subject)
  const [localMessages, setLocalMessages] = useState(() => unsent.get(subject) ?? [])
  const line = useRef(Promise.resolve())
  const failedUnseen = useRef<ChatMessage[]>([])
  const about = useId()

  // What begins a conversation belongs to it from then on.
  useEffect(() => {
    if (subject !== formerSubject.current) unsent.delete(formerSubject.current)
    formerSubject.current = subject
    const failed = localMessages.filter(({ error }) => error)
    unsent.set(subject, failed)
  }, [subject, localMessages])

  // Back on the page, the member sees for themself what wasn’t sent.
  useEffect(() => {
    if (!isInFront) return
    failedUnseen.current = []
    dropToasts(about)
  }, [isInFront, about])

  const onSend = useCallback(
    function send(written: ChatMessage) {
      const message = { ...written, text: written.text.trim(), pending: false, error: false }
      const show = (state: Partial<ChatMessage>) =>
        setLocalMessages((before) => {
          const all = before.some(({ _id }) => _id === message._id) ? before : [message, ...before]
          return all.map((one) => (one._id === message._id ? { ...message, ...state } : one))
        })

      const hasSessionEnded = authHelpers.watchSession()
      show({ pending: true })
      line.current = line.current.then(async () => {
        // What still waits at a sign-out never leaves in the next member's name.
        if (hasSessionEnded()) return
        try {
          await latest.current.deliver(message)
          noteSent(message)
          show({ received: true })
        } catch (error) {
          if (hasSessionEnded()) return
          Logger.warn('Failed to send medical chat message', { error })
          show({ error: true })
          if (error instanceof MissingKeyError) latest.current.onMissingKeys()
          // A member who is elsewhere by now would wait for an answer to a message that nobody has.
          const isSeen = isMounted.current && latest.current.isInFront
          if (!isSeen) {
            failedUnseen.current.push(message)
            offerAnotherTry(about, error, latest.current.t, () => {
              for (const failed of failedUnseen.current.splice(0)) void send(failed)
            })
          }
        }
      })
      return line.current
    },
    [latest, isMounted, about],
  )

  return {
    onSend,
    localMessages,
    isCreating: !options.medicalConversationId && localMessages.some(({ pending }) => pending),
    hasSentMessage: localMessages.some(({ received }) => received),
  }
}
