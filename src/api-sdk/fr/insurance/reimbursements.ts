import { query, url, type Id } from '../../core/endpoints'
import { QueryKeyTag } from '../keys'
import { reimbursementShape, type Reimbursement } from '../records/careEvent'

export const useReimbursementsQuery = query((userId: Id) => ({
  key: [QueryKeyTag.InsuranceApi, { userId }, 'reimbursements'],
  get: url<Reimbursement[]>`/users/${userId}/reimbursements`,
  shape: [reimbursementShape],
}))

/** The months that have a statement. */
export const useDecomptesMonthsQuery = query((userId: Id) => ({
  key: [QueryKeyTag.InsuranceApi, { userId }, 'settlementsPublic'],
  get: url<string[]>`/users/${userId}/decomptes_months`,
  shape: ['string'],
}))
