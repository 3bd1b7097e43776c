import { useRef, useState } from 'react'
import {
  useCreateWithAttachmentMedicalConversationMutation,
  useFindAttachmentMutation,
  useReplyWithAttachmentMedicalConversationMutation,
} from '@/api-sdk/clinic/attachments'
import { removeCopy } from '@/shared/common-mobile/papers/sending/copies'
import { useFirstMessages } from '../conversation/firstMessages'
import type { AttachmentToSend } from './feature'
import { useEncryptAttachment } from './useEncryptAttachment'

/**
 * Gives the function that sends one file, and tells which conversation has it. A try that failed may have arrived
 * all the same, so the next one first looks for the file's name, which no other file has.
 */
export function useSendAttachment({ medicalConversationId, specialty, topic, ...picked }: AttachmentToSend) {
  const encryptAttachment = useEncryptAttachment()
  const { mutateAsync: reply } = useReplyWithAttachmentMedicalConversationMutation()
  const { mutateAsync: create } = useCreateWithAttachmentMedicalConversationMutation()
  const { mutateAsync: find } = useFindAttachmentMutation()
  const firstMessages = useFirstMessages({ specialty, topic })
  const sentAs = useRef<string>(undefined)
  const [messageId] = useState(() => crypto.randomUUID())

  return async function sendAttachment() {
    const arrivedIn = sentAs.current && (await find({ fileName: sentAs.current, medicalConversationId }))
    if (arrivedIn) return firstMessages.open(messageId, async () => arrivedIn)

    const { fileUri, fileName, mimeType } = picked
    const envelope = await encryptAttachment({ fileUri, fileName, mimeType })
    sentAs.current ??= envelope.fileName
    const upload = { fileUri: envelope.fileUri, fileName: sentAs.current, mimeType, body: 'image', messageId }
    async function send() {
      const known = medicalConversationId ?? (await firstMessages.findOpened(messageId))
      if (known) await reply({ ...upload, medicalConversationId: known })
      return (
        known ?? firstMessages.open(messageId, async () => (await create({ ...upload, specialty, topic })).id)
      )
    }
    return send().finally(() => removeCopy(envelope.fileUri))
  }
}
