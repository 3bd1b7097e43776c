import { convertObjectKeysToSnakeCase } from '../core/caseConversion'
import { forCurrentUser, mutation, query, search, url, type Id } from '../core/endpoints'
import { isRefusal } from '../core/errors'
import { sendAndCheck } from '../core/sendAndCheck'
import { reimbursementRequestShape, type ReimbursementRequest } from './records/reimbursementRequest'

export const REIMBURSEMENT_REQUESTS_KEY = ['useReimbursementRequestsQuery']

/** The requests that the insurer has blocked, archived or not. An empty status gives them all. */
export const useReimbursementRequestsQuery = forCurrentUser(
  query((userId: Id, asked?: { status: string }) => {
    const { status } = asked ?? { status: 'blocked' }
    return {
      key: [...REIMBURSEMENT_REQUESTS_KEY, { userId, status }],
      get: search(url<ReimbursementRequest[]>`/users/${userId}/reimbursement_request`, { status }),
      shape: [reimbursementRequestShape],
    }
  }),
)

const requestOf = (id: Id) => url<ReimbursementRequest>`/reimbursement_request/${id}`

export const useArchiveReimbursementRequestMutation = mutation({
  ifLost: 'settled',
  send: ({ userId, reimbursementRequestId }: { userId: Id; reimbursementRequestId: Id }, { api }) =>
    sendAndCheck(
      () => api.post(url`/users/${userId}/reimbursement_request/${reimbursementRequestId}/archive`),
      async () => (await api.get(requestOf(reimbursementRequestId))).isArchived,
    ),
  refresh: (_request, _tools, error) => (isRefusal(error) ? [] : [REIMBURSEMENT_REQUESTS_KEY]),
  waits: true,
})

export const useGetReimbursementRequest = query((reimbursementRequestId: Id) => ({
  key: ['useGetReimbursementRequest', { reimbursementRequestId }],
  get: requestOf(reimbursementRequestId),
  shape: reimbursementRequestShape,
  saved: false,
}))

interface Unblocking {
  reimbursementRequestId: Id
  insuranceDocumentId?: number
  medicalDocumentId?: number
  mutualityDocumentId?: number
  dentalFormDocumentId?: number
  medicalImageryDocumentId?: number
  detailedQuoteDocumentId?: number
  textualExplanation: string
}

/** Its form asks for the blocked requests after a failure. */
export const useUnblockReimbursementRequestMutation = mutation({
  ifLost: 'callerAsks',
  send: ({ reimbursementRequestId: id, ...fields }: Unblocking, { api }) =>
    api.post(url`/reimbursement_request/${id}/unblock`, convertObjectKeysToSnakeCase(fields)),
  refresh: () => [REIMBURSEMENT_REQUESTS_KEY],
})
