// What a member pays with, and what they owe: only members' web pages ask for it. The app reads its own, richer
// history (individual/billingHistory.ts).
import { query, url, type Id } from '../../core'
import { QueryKeyTag } from '../keys'

/** The accounts that premiums may be taken from. */
export const useAuthorizedBillingIbansQuery = query((userId: Id) => ({
  key: [QueryKeyTag.IndividualApi, { userId }, 'authorizedBillingIbans'],
  get: url<{ authorizedBillingIbans: unknown[] }>`/users/${userId}`,
  expands: ['authorized_billing_ibans'],
  shape: { authorizedBillingIbans: ['unknown'] },
  pick: ({ authorizedBillingIbans }) => authorizedBillingIbans,
  saved: false,
}))

export const useInvoicesQuery = query((userId: Id) => ({
  key: [QueryKeyTag.IndividualApi, { userId }, 'invoices'],
  get: url<{ invoices: unknown[] }>`/users/${userId}`,
  expands: ['invoices'],
  shape: { invoices: ['unknown'] },
  pick: ({ invoices }) => invoices,
  rule: 'fixed',
  saved: false,
}))

/** The contracts whose premiums are taken from an account, or from a card: these may bear the same id. */
const activeContractsPaidBy = (means: 'ibans' | 'payment_cards') =>
  query((id: Id) => ({
    key: ['EmployeeContractsResponse', means, id],
    get: url<unknown[]>`/${means}/${id}/active_employee_contracts`,
    shape: ['unknown'],
    rule: 'fixed',
    saved: false,
  }))

export const useActiveEmployeeContractsForBillingIbanQuery = activeContractsPaidBy('ibans')
export const useActiveEmployeeContractsForPaymentCardQuery = activeContractsPaidBy('payment_cards')

/** With them a self-employed member deducts premiums from their taxes. The server knows the member by the token. */
export const useMadelinAttestationsQuery = query((userId: Id) => ({
  key: [QueryKeyTag.IndividualApi, { userId }, 'madelinAttestations'],
  get: url<unknown[]>`/madelin_attestations/for_user`,
  shape: ['unknown'],
  ready: Boolean(userId),
  rule: 'fixed',
  saved: false,
}))

export const useUserDebtStatusQuery = query((userId: Id) => ({
  key: ['UserDebtStatusResponse', userId],
  get: url`/users/${userId}/debt_status`,
  rule: 'fixed',
}))
