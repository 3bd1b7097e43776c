import { use, useCallback } from 'react'
import { MedicalConversationPartType } from '@/api-sdk/clinic/enums'
import type { MedicalConversationPartData } from '@/api-sdk/clinic/records'
import { EncryptionContext, useEncryptionKeys } from '@/encryption'
import { Logger } from '@/foundation/logger'
import { useT } from '../typed'
import { useEncryptionForKivoClinicMember } from '../useEncryptionForKivoClinicMember'

/** With an `error`, the body only says that the message can't be read. */
export interface DecryptedBody {
  body: string
  error?: unknown
}

const { Suggestion, Rating, AiVerified } = MedicalConversationPartType
const KINDS_WITHOUT_WORDS: unknown[] = [Suggestion, Rating, AiVerified]
const KNOWN_KINDS: unknown[] = Object.values(MedicalConversationPartType)

/** A kind of part that is newer than the app, and has no words: it isn't unreadable, only unknown. */
export const isUnknownKind = ({ partType, body, internalEncryptedBody }: MedicalConversationPartData) =>
  !body && !internalEncryptedBody && Boolean(partType) && !KNOWN_KINDS.includes(partType)

const cacheKeyOf = (partId: string) => `medical-conversation-part-body-${partId}`

/**
 * Gives the envelope's JSON text, for the member and the doctors. Who awaits the recovery of their keys can write, but
 * not read: what they have written stays in sight by its `messageId`.
 */
export function useEncryptBody() {
  const keyring = use(EncryptionContext)
  const { encrypt } = useEncryptionForKivoClinicMember()
  return useCallback(
    async (text: string, messageId: string) => {
      const envelope = JSON.stringify(await encrypt(text))
      keyring.setInCache(cacheKeyOf(messageId), text)
      return envelope
    },
    [keyring, encrypt],
  )
}

/** The same for the doctors alone. */
export function useEncryptNote() {
  const { encryptOnlyForDoctor } = useEncryptionForKivoClinicMember()
  return useCallback(
    async (text: string) => JSON.stringify(await encryptOnlyForDoctor(text)),
    [encryptOnlyForDoctor],
  )
}

function clearBody({ id, body, partType, attachments }: MedicalConversationPartData) {
  if (attachments.length) return ''
  if (body || KINDS_WITHOUT_WORDS.includes(partType)) return body ?? ''
  throw new Error(
    `Unable to decrypt conversation part ${id}: both body, encryptedBody and internalEncryptedBody are falsy`,
  )
}

/**
 * Each part is decrypted once; its text stays in the keyring, which the sign-out empties. It rejects for a
 * part that holds nothing at all. It is a new function once the member's keys arrive, so effects try again.
 */
export function useDecryptBody() {
  const t = useT()
  const keyring = use(EncryptionContext)
  const { decryptString } = useEncryptionForKivoClinicMember()
  const { hasKeys } = useEncryptionKeys()

  return useCallback(
    async (part: MedicalConversationPartData): Promise<DecryptedBody> => {
      if (!part.internalEncryptedBody) return { body: clearBody(part) }
      const key = cacheKeyOf(part.id)
      try {
        const body = keyring.getFromCache(key) || (await decryptString(part.internalEncryptedBody))
        keyring.setInCache(key, body)
        return { body }
      } catch (error) {
        Logger.warn('Unable to decrypt conversation part', { error, partId: part.id })
        keyring.removeFromCache(key)
        const isBeingRestored = keyring.get().decryptionFailed?.recoveryCheckAt !== undefined
        const reason = isBeingRestored ? 'restoredByDoctors' : 'decryptionErrorMessage'
        return { body: t(`medicalChat:conversation.${reason}`), error }
      }
    },
    // oxlint-disable-next-line react/exhaustive-deps
    [t, keyring, decryptString, hasKeys],
  )
}

/** For a list, where a malformed part must cost only itself: this one never rejects. */
export function useReadBody() {
  const t = useT()
  const decryptBody = useDecryptBody()
  return useCallback(
    (part: MedicalConversationPartData) =>
      decryptBody(part).catch((error): DecryptedBody => {
        Logger.warn('Unable to read conversation part', { error, partId: part.id })
        return { body: t('medicalChat:conversation.decryptionErrorMessage'), error }
      }),
    [t, decryptBody],
  )
}
