import { convertObjectKeysToSnakeCase, mutation, query, url } from '../core'
import type { MedicalConversationAuthor } from './enums'
import { wholeChat } from './keys'

/** The assistant's key, as PEM text. */
export const useAIPublicKeyQuery = query(() => ({
  key: ['useAIPublicKeyQuery'],
  get: url<{ publicKey: string }>`/clinic/ai_public_key`,
  shape: { publicKey: 'string' },
  saved: false,
}))

export interface EncryptedMessageForAi {
  author: MedicalConversationAuthor
  medicalConversationPartId: string
  /** An envelope as JSON text, which only the assistant can open. */
  messageEncrypted: string
}

interface NuoCall {
  medicalConversationId: string
  messages: EncryptedMessageForAi[]
  continueWithNuo: boolean
  /** The label of the button that the member pressed. */
  continueWithNuoText: string
}

/** A question takes one answer, so a second one changes nothing. */
export const useCallNuoMutation = mutation({
  ifLost: 'again',
  send: (call: NuoCall, { api }) =>
    api.post('/clinic/member_conversations/call_nuo', convertObjectKeysToSnakeCase(call)),
  refresh: wholeChat,
})
