import { useRef, useState } from 'react'
import { MedicalConversationAuthor } from '@/api-sdk/clinic/enums'
import { authHelpers, SessionEndedError } from '@/api-sdk/core'
import { parseMimeType } from '@/foundation/files'
import { useIsMounted } from '@/foundation/hooks'
import { files, type NamedFile } from '@/platform/files'
import { noteKept } from '@/shared/common-mobile/forms/failures'
import { removeCopy } from '@/shared/common-mobile/papers/sending/copies'
import { useFirstMessages } from '../conversation/firstMessages'
import { outbox } from '../conversation/outbox'
import { useT } from '../typed'
import type { AttachmentToSend } from './feature'
import { useDeliverFile } from './useDeliverFile'
import { useEncryptAttachment } from './useEncryptAttachment'

/**
 * Gives the function that sends one file from its preview, and tells which conversation has it. Until it has arrived, the
 * file waits among the messages, where the member can also delete it.
 */
export function useSendAttachment({ medicalConversationId, specialty, topic, ...picked }: AttachmentToSend) {
  const t = useT()
  const isMounted = useIsMounted()
  const encryptAttachment = useEncryptAttachment()
  const firstMessages = useFirstMessages({ medicalConversationId, specialty, topic })
  const deliverFile = useDeliverFile({ medicalConversationId, specialty, topic }, firstMessages)
  const sentAs = useRef<string>(undefined)
  const [messageId] = useState(() => crypto.randomUUID())
  const [hasSessionEnded] = useState(() => authHelpers.watchSession())

  /** From now on, neither the end of the app nor that of the session loses it. */
  function noteOnItsWay(file: NamedFile) {
    const type = picked.mimeType ?? parseMimeType(picked.fileUri)
    const message = {
      _id: messageId,
      text: t(`medicalChat:attachment.${type?.startsWith('image/') ? 'yourPicture' : 'yourDocument'}`),
      createdAt: new Date(),
      user: { _id: '', authorType: MedicalConversationAuthor.User },
      pending: true,
      error: false,
      file,
    }
    const id = medicalConversationId ?? firstMessages.getOpened()
    outbox.add(message, { medicalConversationId: id, specialty, topic })
  }

  function noteFailure(error: unknown) {
    outbox.note(messageId, { pending: false, error: true })
    if (!isMounted.current && outbox.isUnsent(messageId)) noteKept(error)
  }

  return async function sendAttachment() {
    const { fileUri, fileName, mimeType } = picked
    const envelope = await encryptAttachment({ fileUri, fileName, mimeType })
    const isFirstTry = !sentAs.current
    sentAs.current ??= envelope.fileName
    const file = { fileUri: envelope.fileUri, fileName: sentAs.current, mimeType }
    try {
      // The messages’ own goes once the conversation shows the file, and this try may still repeat its request then.
      const kept = await files.copy(file.fileUri, 'uploads', `${messageId}.ienc`)
      if (hasSessionEnded()) {
        await removeCopy(kept)
        throw new SessionEndedError()
      }
      noteOnItsWay({ ...file, fileUri: kept })
      const id = await deliverFile(file, { isFirstTry })
      outbox.note(messageId, { pending: false, received: true })
      return id
    } catch (error) {
      if (!hasSessionEnded()) noteFailure(error)
      throw error
    } finally {
      await removeCopy(file.fileUri)
    }
  }
}
