/*
 * Returns a function that encrypts a text, fetches the conversations and replies in the first one
 * that belongs to the programme, or creates one if there is none. Failures reach the caller as a
 * rejected promise.
 */
import { useRef } from 'react'
import {
  useCreateMedicalConversationMutation,
  useMedicalConversationsForListQuery,
  useReplyMedicalConversationMutation,
} from '@/api-sdk/clinic/conversations'
import { SessionEndedError, useApiSdk } from '@/api-sdk/core'
import { generateStringIdentifier } from '@/foundation/identifiers'
import { useEncryptBody } from '@/shared/clinic/messages/bodies'
import { subjectOf } from '../destinations'
import { logger } from '../logger'
import type { HealthProgram } from '../program/HealthProgram'
import { findProgramConversations } from '../program/useProgramConversations'

/**
 * Writes to the professionals of a programme, in the conversation that exists or in a new one. The same words keep
 * their id, so a second try is stored once.
 */
export function useSendMessageToProgramConversation(program: HealthProgram) {
  const sdk = useApiSdk()
  const encryptBody = useEncryptBody()
  const create = useCreateMedicalConversationMutation().mutateAsync
  const reply = useReplyMedicalConversationMutation().mutateAsync
  const lastTry = useRef({ body: '', messageId: '' })

  return async ({ body }: { body: string }) => {
    // 'Hi' sent twice in a row keeps one id; 'Hi', 'Hello', 'Hi' takes three, since only the
    // latest words are remembered.
    if (lastTry.current.body !== body) lastTry.current = { body, messageId: generateStringIdentifier() }
    const { messageId } = lastTry.current
    try {
      // The id also goes into the encryption, so it must be settled before this.
      const message = { messageId, internalEncryptedBody: await encryptBody(body, messageId) }
      const [target] = findProgramConversations(program, await useMedicalConversationsForListQuery.fetch(sdk))
      if (target) await reply({ ...message, medicalConversationId: target.id })
      else await create({ ...message, ...subjectOf(program) })
    } catch (error) {
      // An ended session isn't logged as an error, but it is still thrown below.
      if (!(error instanceof SessionEndedError))
        logger.error('Error sending message to program conversation', { error })
      throw error
    }
  }
}
