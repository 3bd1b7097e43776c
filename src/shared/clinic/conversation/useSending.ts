import { useCallback, useEffect, useState } from 'react'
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
import { useDeliverFile } from '../attachments/useDeliverFile'
import { subjectOf } from '../conversationRoute'
import { useEncryptBody, useEncryptNote } from '../messages/bodies'
import type { ChatMessage } from '../messages/ChatMessage'
import type { ConversationTarget } from '../routes'
import { useT, type ClinicT } from '../typed'
import { MissingKeyError } from '../useEncryptionForKivoClinicMember'
import { useFirstMessages, type FirstMessages } from './firstMessages'
import { outbox, useWritten } from './outbox'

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

/** Gives the function that brings one message to the server. */
function useDelivery(options: Options, firstMessages: FirstMessages) {
  const { medicalConversationId, specialty, topic, initialNote, onCreated } = options
  const encryptBody = useEncryptBody()
  const encryptNote = useEncryptNote()
  const create = useCreateMedicalConversationMutation().mutateAsync
  const reply = useReplyMedicalConversationMutation().mutateAsync
  const deliverFile = useDeliverFile(options, firstMessages)

  async function createMedicalConversation(text: string, messageId: string) {
    const [internalEncryptedBody, internalEncryptedNote] = await Promise.all([
      encryptBody(text, messageId),
      initialNote ? encryptNote(initialNote) : undefined,
    ]).catch(loggedAs('Failed to createMedicalConversation'))
    const message = { specialty, topic, messageId, internalEncryptedBody, internalEncryptedNote }
    return create(message)
  }

  async function replyToMedicalConversation(text: string, messageId: string, id: string) {
    const internalEncryptedBody = await encryptBody(text, messageId)
    await reply({ medicalConversationId: id, messageId, internalEncryptedBody })
  }

  function deliverText({ _id, text }: ChatMessage) {
    const replyIn = (id: string) =>
      replyToMedicalConversation(text, _id, id).catch(loggedAs('Failed to replyToMedicalConversation'))
    return firstMessages.send(_id, () => createMedicalConversation(text, _id), replyIn)
  }

  return async (message: ChatMessage) => {
    const id = await (message.file ? deliverFile(message.file) : deliverText(message))
    if (!medicalConversationId) onCreated(id)
  }
}

/** Each message’s last try, by its id. */
const tries = new Map<string, Promise<void>>()
onSignOut(() => tries.clear())

const ABOUT = 'unsent medical messages'

/** What sends each of them again, by their ids, oldest first. They failed while the member was elsewhere. */
const untold = new Map<string, () => void>()
onSignOut(() => untold.clear())

function dropTold(isTold: (id: string) => boolean) {
  const told = [...untold.keys()].filter(isTold)
  for (const id of told) untold.delete(id)
  if (told.length && !untold.size) dropToasts(ABOUT)
}
// It is on its way again, has turned out to have arrived, or went with its conversation.
outbox.onChange(() => dropTold((id) => !outbox.isUnsent(id)))

/** One toast speaks for them all. It doesn’t go by itself: the member would wait for an answer that nobody writes. */
function tellUnsent(failure: unknown, t: ClinicT) {
  dropToasts(ABOUT)
  showToast({
    about: ABOUT,
    variant: 'negative',
    message: failureText(failure, t('medicalChat:conversation.sendingFailed')),
    action: {
      label: t('medicalChat:conversation.sendAgain'),
      onPress: () => [...untold.values()].forEach((send) => send()),
    },
    duration: null,
  })
}

/**
 * Sends what is written on a page. Those of one conversation leave one by one, whichever visit they were written on, so
 * the doctors read them in their order.
 */
export function useSending(options: Options) {
  const isInFront = useIsRouteFocused()
  const isNew = !options.medicalConversationId
  const firstMessages = useFirstMessages(options)
  const { getOpened } = firstMessages
  const deliver = useDelivery(options, firstMessages)
  const latest = useLatest({ ...options, deliver, t: useT(), isInFront })
  const isMounted = useIsMounted()
  // The page hears of its conversation a moment after that has been opened.
  const { medicalConversationId = getOpened(), specialty, topic } = options
  const localMessages = useWritten(subjectOf({ medicalConversationId, specialty, topic }))
  const [hasSentMessage, setHasSentMessage] = useState(false)

  // Back on the page, the member sees for themself what wasn’t sent.
  useEffect(() => {
    if (isInFront) dropTold((id) => localMessages.some(({ _id }) => _id === id))
  }, [isInFront, localMessages])

  // What an earlier page was still sending has opened the conversation: this one showed it too, and goes on there.
  useEffect(() => {
    const openedId = isNew && getOpened()
    if (openedId) latest.current.onCreated(openedId)
  }, [latest, isNew, getOpened, localMessages])

  const onSend = useCallback(
    function send(written: ChatMessage) {
      const message = { ...written, text: written.text.trim(), pending: true, error: false }
      const hasSessionEnded = authHelpers.watchSession()
      const { medicalConversationId = getOpened(), specialty, topic } = latest.current
      const target = { medicalConversationId, specialty, topic }
      const earlier = outbox.read(subjectOf(target)).map(({ _id }) => tries.get(_id))
      outbox.add(message, target)
      const sending = Promise.all(earlier).then(async () => {
        // What still waits at a sign-out never leaves in the next member's name.
        if (hasSessionEnded()) return
        try {
          await latest.current.deliver(message)
          outbox.note(message._id, { pending: false, received: true })
          setHasSentMessage(true)
        } catch (error) {
          if (hasSessionEnded()) return
          Logger.warn('Failed to send medical chat message', { error })
          outbox.note(message._id, { pending: false, error: true })
          if (error instanceof MissingKeyError) latest.current.onMissingKeys()
          const isSeen = isMounted.current && latest.current.isInFront
          // Only its answer was lost: the conversation has shown it meanwhile.
          if (isSeen || !outbox.isUnsent(message._id)) return
          untold.set(message._id, () => void send(message))
          tellUnsent(error, latest.current.t)
        }
      })
      tries.set(message._id, sending)
      return sending
    },
    [latest, isMounted, getOpened],
  )

  return {
    onSend,
    localMessages,
    isCreating: isNew && localMessages.some(({ pending }) => pending),
    hasSentMessage,
  }
}
