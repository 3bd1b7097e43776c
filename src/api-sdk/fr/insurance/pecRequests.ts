// A "PEC" (prise en charge) asks Kivo to pay a hospital stay directly.
import { convertObjectKeysToSnakeCase } from '../../core/caseConversion'
import { mutation, query, url, type Id } from '../../core/endpoints'
import { QueryKeyTag } from '../keys'
import { pecRequestShape, type Policy } from '../records/policy'

export const PecStatusType = {
  pec_pending: 'pec_pending',
  pec_delayed: 'pec_delayed',
  pec_acknowledged: 'pec_acknowledged',
  pec_paid: 'pec_paid',
  pec_rejected: 'pec_rejected',
  pec_cancelled: 'pec_cancelled',
  pec_invoiced: 'pec_invoiced',
} as const
export type PecStatusType = (typeof PecStatusType)[keyof typeof PecStatusType]

export const PecFraudInvestigationStatus = {
  UnderInvestigation: 'under_investigation',
  ConfirmedLegit: 'confirmed_legit',
  ConfirmedFraud: 'confirmed_fraud',
} as const
export type PecFraudInvestigationStatus =
  (typeof PecFraudInvestigationStatus)[keyof typeof PecFraudInvestigationStatus]

export interface PecStatus {
  status: PecStatusType
  fraudInvestigationStatus?: PecFraudInvestigationStatus | null
}

interface WithRequests {
  id: number
  insuranceProfile?: { currentPolicy?: Pick<Policy, 'pecRequests'> | null } | null
}
const memberWith = (userId: Id | null) => url<WithRequests>`/users/${userId}`
const REQUESTS = ['insuranceProfile.currentPolicy.pecRequests']
const requestsOf = (user: WithRequests) => user.insuranceProfile?.currentPolicy?.pecRequests ?? []

export const useUserPecRequestsQuery = query((userId: Id) => ({
  key: ['useUserPecRequestsQuery', { userId }, 'pecRequests'],
  get: memberWith(userId),
  expands: REQUESTS,
  shape: { id: 'number', 'insuranceProfile?': { 'currentPolicy?': { 'pecRequests?': [pecRequestShape] } } },
  pick: requestsOf,
  // It lists those of the whole household, also of whom the member may not see.
  saved: false,
}))

/** For a policy before the present one, whose requests aren't among the user's. */
export const usePolicyPecRequestsQuery = query((policyId: Id) => ({
  key: [{ policyId }, 'pecRequests'],
  get: url<Pick<Policy, 'id' | 'pecRequests'>>`/policies/${policyId}`,
  expands: ['pecRequests'],
  shape: { id: 'number', 'pecRequests?': [pecRequestShape] },
  pick: ({ pecRequests }) => pecRequests ?? [],
  saved: false,
}))

export const usePecRequestStatusQuery = query((pecRequestId: Id) => ({
  key: [QueryKeyTag.InsuranceApi, { pecRequestId }, 'status'],
  get: url<PecStatus>`/pec_requests/${pecRequestId}/status`,
  shape: { status: 'string', 'fraudInvestigationStatus?': 'string' },
}))

export interface NewPecRequest {
  policyId: Id
  /** The patient. */
  userId: Id
  establishment: string
  establishmentFax?: string | null
  careType: string
  /** The hospital's code for the kind of treatment. */
  careMt?: string | null
  careDate: string
  careEndDate?: string | null
}

/** Gives the id of the support ticket. */
export const useCreatePecRequestIntercomTicketMutation = mutation({
  async send(request: NewPecRequest, { api }): Promise<Id | undefined> {
    const body = convertObjectKeysToSnakeCase(request)
    return (await api.post<{ id: Id }>('/pec_requests/create_intercom_ticket', body)).id
  },
  // The server doesn't tell whose stay it lists.
  ifLost: {
    compare: async (_request, { api, userId }) =>
      requestsOf(await api.get(memberWith(userId), REQUESTS)).map(({ id }) => id),
    remembers: true,
  },
  refresh: 'all',
})
