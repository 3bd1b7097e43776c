// The companies that the signed-in administrator runs: only their web pages ask for them.
import { forCurrentUser, query, url, type Id } from '../../core'
import { QueryKeyTag } from '../keys'

interface Company {
  companyId: Id | null | undefined
}

export const useGetAdminedCompanies = forCurrentUser(
  query((userId: Id) => ({
    key: ['useGetAdminedCompanies', { userId }],
    get: url<unknown[]>`/users/${userId}/admined_companies`,
    shape: ['unknown'],
    saved: false,
  })),
)

/** An account gathers the companies of one group. */
export const useUserAdminedAccountsQuery = query((userId: Id) => ({
  key: [QueryKeyTag.ProfileApi, 'useUserAdminedAccountsQuery', { userId }],
  get: url<unknown[]>`/users/${userId}/admined_accounts`,
  shape: ['unknown'],
  saved: false,
}))

export const useGetCompanyDetails = query(({ companyId }: Company) => ({
  key: ['useGetCompanyDetails', { companyId }],
  get: url`/companies/${companyId}`,
}))

export const useHealthContractsAdminInfoQuery = query(({ companyId }: Company) => ({
  key: ['useContractsQuery', { companyId }],
  get: url<unknown[]>`/companies/${companyId}/health_contracts`,
  shape: ['unknown'],
  saved: false,
}))
