import { MedicalConversationAuthor } from '@/api-sdk/clinic/enums'
import type { ChatAuthor, ChatMessage } from './ChatMessage'

export const KIVO_MEDICAL_CHAT_BOT_CLINIC_USER_ID = 'd5daa5bd-ddc8-42d5-b7df-4c2f399b76ed'
export const KIVO_MEDICAL_CHAT_NAME = 'Kivo'

const namelessBot: ChatAuthor = {
  _id: KIVO_MEDICAL_CHAT_BOT_CLINIC_USER_ID,
  authorType: MedicalConversationAuthor.Bot,
}
export const KIVO_BOT: ChatAuthor = {
  ...namelessBot,
  name: KIVO_MEDICAL_CHAT_NAME,
  avatarProps: { tumbit: 'happy' },
}

type Options = Partial<Pick<ChatMessage, 'createdAt' | 'activateRatingLink' | 'system' | 'redirection'>>

/** A message that the app writes itself, in the name of the insurer's bot. */
export function createKivoMessage(text: string, options: Options = {}): ChatMessage {
  const { createdAt = new Date(), activateRatingLink = false, system = false, redirection } = options
  const user = activateRatingLink ? namelessBot : KIVO_BOT
  return { _id: crypto.randomUUID(), text, createdAt, user, activateRatingLink, system, redirection }
}
