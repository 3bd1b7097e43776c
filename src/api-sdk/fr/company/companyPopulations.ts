// The groups of a company's staff that have a contract of their own: for its administrators' web pages.
import { query, url, type Id } from '../../core'

export const useCompanyPopulationsQuery = query((companyId: Id) => ({
  key: ['companyPopulations', { companyId }],
  get: url`/companies/${companyId}/populations`,
}))

/** The smallest groups that an administrator can be put in charge of. */
export const useCompanyBasicOperationalScopesQuery = query((companyId: Id) => ({
  key: [{ companyId }, 'basic_operational_scopes'],
  get: url`/companies/${companyId}/basic_operational_scopes`,
}))
