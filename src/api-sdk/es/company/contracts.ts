// A company's contracts with the insurer, for its administrators' web pages.
import { query, url, type Id } from '../../core'

export const useContractsQuery = query(({ companyId }: { companyId: Id | null | undefined }) => ({
  key: ['useContractsQuery', { companyId }],
  get: url<unknown[]>`/companies/${companyId}/contracts`,
  shape: ['unknown'],
  saved: false,
}))
