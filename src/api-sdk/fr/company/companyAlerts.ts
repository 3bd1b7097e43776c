// What a company's administrators have to look into, for their web pages. An account's alerts stand in accounts.ts.
import { query, url, type Id } from '../../core'
import { QueryKeyTag } from '../keys'

export const useAlertsQuery = query((companyId: Id) => ({
  key: [QueryKeyTag.CompanyApi, { companyId }, 'alerts'],
  get: url`/companies/${companyId}/alerts`,
}))
