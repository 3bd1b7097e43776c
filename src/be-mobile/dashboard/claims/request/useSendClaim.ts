/*
 * Sends the claim through the guard and tells the screen how it stands. A press notes the papers
 * it was tried with, stops if any required one is missing, and otherwise waits for the request
 * before marking the papers as sent.
 */
import { useState } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { failureText } from '@/shared/common-mobile/forms/failures'
import { Logger } from '@/foundation/logger'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { useT } from '../../../typed'
import { useClaim } from '../context'
import { lacksRequired, withStatementForInvoice, type Papers } from '../slots'
import { useCreateReimbursementRequestMutation } from './useCreateReimbursementRequestMutation'

/** When the request fails, the papers stay in their slots, and wait among the documents as well. */
export function useSendClaim(comment: string) {
  const t = useT()
  const userId = useCurrentUserId()
  const { claim, markSent } = useClaim()
  const create = useCreateReimbursementRequestMutation()
  const { guard, isSending, isDone = false, failure } = useSendGuard()
  // Both states hold the papers object itself and are compared by identity, so a replaced object
  // ends the message and isKept alike.
  const [tried, setTried] = useState<Papers>()
  const [kept, setKept] = useState<Papers>()
  const { item, papers } = claim
  const lacksPapers = lacksRequired(item.documentsToUpload, withStatementForInvoice(item, papers))

  async function send() {
    setTried(papers)
    // Stopping here doesn't return DONE, and message() then names the lack of papers.
    if (!userId || lacksPapers) return undefined
    Logger.info('Trying to create the reimbursement request...')
    try {
      await create(comment, () => setKept(papers))
    } catch (error) {
      Logger.error('An error has occurred while creating the reimbursement request', { error, userId })
      // Thrown on because message() reads the failure from the guard, which wouldn't learn of it
      // otherwise.
      throw error
    }
    markSent(papers)
    return DONE
  }

  /** It goes as soon as a paper changes. */
  function message() {
    if (tried !== papers || isSending) return undefined
    if (lacksPapers) return t('app:postCare.getReimbursed.missingRequiredDocuments')
    return failure ? failureText(failure, t('app:errorGeneric')) : undefined
  }

  return {
    handleGetReimbursed: () => guard(send),
    isUploading: isSending,
    isSent: isDone,
    message: message(),
    /** What the queue holds is safe when the member leaves. */
    isKept: kept === papers,
  }
}
