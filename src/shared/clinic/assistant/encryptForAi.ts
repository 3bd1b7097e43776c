import { useCallback } from 'react'
import type { EncryptedMessageForAi } from '@/api-sdk/clinic/assistant'
import type { MedicalConversationAuthor } from '@/api-sdk/clinic/enums'
import { encryptForMultipleRecipients } from '@/encryption'
import { Logger } from '@/foundation/logger'
import type { ChatMessage } from '../messages/ChatMessage'
import { useClinicAiContext } from './ClinicAiProvider'

export interface MessageForAi {
  author: MedicalConversationAuthor
  message: string
  medicalConversationPartId: string
}

const isStoredText = (message: ChatMessage) =>
  Boolean(message.text) &&
  !(message.isUnreadable || message.deleted || message.attachment) &&
  !(message.system || message.activateRatingLink || message.pending || message.error)

/** Of a conversation's parsed messages, the words that were really written, oldest first. */
export const toMessagesForAi = (messages: ChatMessage[]): MessageForAi[] =>
  messages
    .filter(isStoredText)
    .map(({ _id, text, user }) => ({
      author: user.authorType,
      message: text,
      medicalConversationPartId: _id,
    }))
    .reverse()

export function useEncryptMessageForAi() {
  const { encryptionKey: publicKey, retryKey } = useClinicAiContext()
  return useCallback(
    async (message: string) => {
      if (!publicKey) {
        retryKey()
        throw new Error('Encryption key is not set yet')
      }
      try {
        return JSON.stringify(
          await encryptForMultipleRecipients(message, [{ principalType: 'service', publicKey }]),
        )
      } catch (error) {
        Logger.error("Unable to encrypt user's message", { error })
        throw error
      }
    },
    [publicKey, retryKey],
  )
}

export function useEncryptMessagesForAi() {
  const encrypt = useEncryptMessageForAi()
  return useCallback(
    (messages: MessageForAi[]): Promise<EncryptedMessageForAi[]> =>
      Promise.all(
        messages.map(async ({ author, medicalConversationPartId, message }) => ({
          author,
          medicalConversationPartId,
          messageEncrypted: await encrypt(message),
        })),
      ),
    [encrypt],
  )
}
