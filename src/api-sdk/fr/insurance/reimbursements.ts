import { query, url, type Id } from '../../core/endpoints'
import { QueryKeyTag } from '../keys'
import type { Reimbursement } from '../records/careEvent'

export const useReimbursementsQuery = query((userId: Id) => ({
  key: [QueryKeyTag.InsuranceApi, { userId }, 'reimbursements'],
  get: url<Reimbursement[]>`/users/${userId}/reimbursements`,
  shape: [
    {
      id: 'number',
      amount: 'number',
      'succeededAt?': 'string',
      careEvents: [{ id: 'number', label: 'string' }],
    },
  ],
}))

/** The months that have a statement. */
export const useDecomptesMonthsQuery = query((userId: Id) => ({
  key: [QueryKeyTag.InsuranceApi, { userId }, 'settlementsPublic'],
  get: url<string[]>`/users/${userId}/decomptes_months`,
}))
