// What somebody is asked to approve and sign for a company: only web pages ask for it.
import { convertObjectKeysToSnakeCase, mutation, query, url, type Id } from '../core'

interface Asked {
  approvalRequestId: Id | null | undefined
}

export const useFinalizedProposalByApprovalRequestIdQuery = query(({ approvalRequestId }: Asked) => ({
  key: ['FinalizedProposalByProposalRequestId', { approvalRequestId }],
  get: url`/contracting/approval_request/${approvalRequestId}/finalized_proposal`,
  rule: 'caller',
}))

/** The page of the signature service. A new address would load it anew, under the hands of whoever signs. */
export const useHellosignUrlByApprovalRequestIdQuery = query(({ approvalRequestId }: Asked) => ({
  key: ['HellosignUrlByApprovalRequestId', { approvalRequestId }],
  get: url`/contracting/approval_request/${approvalRequestId}/hellosign_url`,
  rule: 'fixed',
  own: { refetchOnReconnect: false, refetchOnWindowFocus: false },
}))

interface Signer {
  firstName: string
  lastName: string
  email: string
}

/** Somebody else signs in the reader's place. */
export const useForwardApprovalRequestMutation = mutation({
  ifLost: 'unknown',
  send: ({ approvalRequestId, ...signer }: Signer & { approvalRequestId: Id }, { api }) =>
    api.post(
      url`/contracting/approval_request/${approvalRequestId}/forward`,
      convertObjectKeysToSnakeCase(signer),
    ),
  refresh: 'all',
  waits: true,
})

interface AutoApproved extends Signer {
  prevoyanceContractIds: Id[]
  healthContractVersionIds: Id[]
}

/** For contracts that were approved without a signature. */
export const useResignAutoApprovedContractMutation = mutation({
  ifLost: 'unknown',
  send: ({ firstName, lastName, email, ...contracts }: AutoApproved, { api }) =>
    api.post('/contracting/subscription/re_sign_auto_approved_contract', {
      ...convertObjectKeysToSnakeCase<object>(contracts),
      signer_first_name: firstName,
      signer_last_name: lastName,
      signer_email: email,
    }),
  refresh: 'all',
  waits: true,
})
