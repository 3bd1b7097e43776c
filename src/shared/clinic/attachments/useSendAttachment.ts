import { useRef, useState } from 'react'
import {
  useCreateWithAttachmentMedicalConversationMutation,
  useFindAttachmentMutation,
  useReplyWithAttachmentMedicalConversationMutation,
} from '@/api-sdk/clinic/attachments'
import { MedicalConversationAuthor } from '@/api-sdk/clinic/enums'
import { authHelpers } from '@/api-sdk/core'
import { parseMimeType } from '@/foundation/files'
import { removeCopy } from '@/shared/common-mobile/papers/sending/copies'
import { unsentInMemory } from '@/shared/common-mobile/papers/sending/useHasUnsent'
import { useFirstMessages } from '../conversation/firstMessages'
import { outbox } from '../conversation/outbox'
import { useT } from '../typed'
import type { AttachmentToSend } from './feature'
import { useEncryptAttachment } from './useEncryptAttachment'

/**
 * `sendAttachment` sends one file, and tells which conversation has it. A try that failed may have arrived
 * all the same, so the next one first looks for the file's name, which no other file has.
 */
export function useSendAttachment({ medicalConversationId, specialty, topic, ...picked }: AttachmentToSend) {
  const t = useT()
  const encryptAttachment = useEncryptAttachment()
  const { mutateAsync: reply } = useReplyWithAttachmentMedicalConversationMutation()
  const { mutateAsync: create } = useCreateWithAttachmentMedicalConversationMutation()
  const { mutateAsync: find } = useFindAttachmentMutation()
  const firstMessages = useFirstMessages({ specialty, topic })
  const sentAs = useRef<string>(undefined)
  const [messageId] = useState(() => crypto.randomUUID())
  const [hasSessionEnded] = useState(() => authHelpers.watchSession())

  async function send() {
    const arrivedIn = sentAs.current && (await find({ fileName: sentAs.current, medicalConversationId }))
    if (arrivedIn) return medicalConversationId ?? firstMessages.noteOpened(arrivedIn)

    const { fileUri, fileName, mimeType } = picked
    const envelope = await encryptAttachment({ fileUri, fileName, mimeType })
    sentAs.current ??= envelope.fileName
    const upload = { fileUri: envelope.fileUri, fileName: sentAs.current, mimeType, body: 'image', messageId }
    const replyIn = async (id: string) => {
      await reply({ ...upload, medicalConversationId: id })
      return id
    }
    const begin = async () => (await create({ ...upload, specialty, topic })).id
    const sent = medicalConversationId
      ? replyIn(medicalConversationId)
      : firstMessages.send(messageId, begin, replyIn)
    return sent.finally(() => removeCopy(envelope.fileUri))
  }

  function sendAttachment() {
    // Whoever has left the preview is warned before a sign-out.
    const isUnderWay = () => !hasSessionEnded()
    unsentInMemory.add(isUnderWay)
    return send().finally(() => unsentInMemory.delete(isUnderWay))
  }

  /** Once its preview has closed, a file that wasn't sent waits among the messages. `send` tells whether it went well. */
  function leaveUnsent(send: () => Promise<boolean>) {
    if (hasSessionEnded()) return
    const type = picked.mimeType ?? parseMimeType(picked.fileUri)
    const id = medicalConversationId ?? firstMessages.getOpened()
    const message = {
      _id: messageId,
      text: t(`medicalChat:attachment.${type?.startsWith('image/') ? 'yourPicture' : 'yourDocument'}`),
      createdAt: new Date(),
      user: { _id: '', authorType: MedicalConversationAuthor.User },
      pending: false,
      error: true,
      async sendAgain() {
        outbox.note(messageId, { pending: true, error: false })
        if (await send()) outbox.note(messageId, { pending: false, received: true })
      },
    }
    outbox.add(message, { medicalConversationId: id, specialty, topic })
  }

  return { sendAttachment, leaveUnsent }
}
