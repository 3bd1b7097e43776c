// What a company owes, and what its payroll has to deduct: its administrators' web pages show it.
import { query, url, type Id } from '../../core'

interface Company {
  companyId: Id | null | undefined
}

export const useInvoicesQuery = query(({ companyId }: Company) => ({
  key: ['useInvoicesQuery', { companyId }],
  get: url<unknown[]>`/companies/${companyId}/invoices`,
  shape: ['unknown'],
  saved: false,
}))

/** The account to which this company alone pays. */
export const useVirtualIbanQuery = query(({ companyId }: Company) => ({
  key: ['useVirtualIbanQuery', { companyId }],
  get: url`/companies/${companyId}/virtual_iban`,
}))

/** The monthly files for the payroll. */
export const usePayCsvsQuery = query(({ companyId }: Company) => ({
  key: ['usePayCsvsQuery', { companyId }],
  get: url<unknown[]>`/companies/${companyId}/pay_csvs`,
  shape: ['unknown'],
  saved: false,
}))
