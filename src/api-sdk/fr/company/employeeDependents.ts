// Who depends on an employee, covered or not: only administrators' web pages ask for it. The member says so in the app
// (beneficiary/adding.ts).
import { query, url, type Id } from '../../core'
import type { Dependents } from '../beneficiary/adding'

export const useDependentsForCompanyAdminQuery = query((userId: Id, companyId: Id) => ({
  key: ['useDependentsForCompanyAdminQuery', 'dependents', { userId, companyId }],
  get: url<Dependents>`/users/${userId}/dependents_for_company/${companyId}`,
  shape: { 'hasPartner?': 'boolean', 'hasChildren?': 'boolean' },
  saved: false,
}))
