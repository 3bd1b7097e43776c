/*
 * Turns the claim in the context into a request for the queue and returns the function that sends
 * it. Papers with a local file travel as parts, and reused documents as a JSON list of ids.
 */
import { useCurrentUserId } from '@/api-sdk/core'
import { device } from '@/platform/device'
import { useRequests } from '@/shared/common-mobile/papers/sending/queue/useRequests'
import { useIsCareHidden } from '../../../member/forWhom'
import { requestQueue, toPart } from '../../documents/queue/queue'
import { useClaim } from '../context'
import { papersToSend, withStatementForInvoice } from '../slots'

/** All papers go in one request. */
export function useCreateReimbursementRequestMutation() {
  const userId = useCurrentUserId()
  const { send } = useRequests(requestQueue)
  const { slot, claim } = useClaim()
  const { beneficiaryId, requestType, item, selectedHospitalizationDeclarationId } = claim
  const isHidden = useIsCareHidden(beneficiaryId)
  // The swap must come before the split: for a doctor visit that requires an invoice but has only
  // a statement file, that file then goes as 'insurance_document', not as 'mutuality_document'.
  const { documents, existingDocumentsIds } = papersToSend(withStatementForInvoice(item, claim.papers))

  // The path uses userId as it is, so the caller must check it first, as useSendClaim does.
  return (comment: string, onQueued: () => void) => {
    const request = {
      kind: 'claim',
      subject: [beneficiaryId, requestType, item.reason].join(' '),
      slot,
      // Without a paper of its own, a claim looks like any other of that person.
      isUnlisted: isHidden || documents.length === 0,
      path: `/users/${userId}/reimbursement_request_with_documents`,
      fields: {
        beneficiary_id: beneficiaryId,
        declared_care_act_type: item.reason,
        existing_documents_ids: JSON.stringify(existingDocumentsIds),
        platform: device.os,
        request_type: requestType,
        comment_from_user: comment.trim() || undefined,
        hospitalization_declaration_id: selectedHospitalizationDeclarationId,
      },
      papers: documents.map(({ localFile, documentType }) => toPart(documentType, localFile)),
    }
    return send(request, { onQueued })
  }
}
