import { orElse, query, url, type Id } from '../../core'
import { buildUserCompanyQueryKey } from '../keys'
import { companyShape, type Company } from '../records/company'

/** Null for a member without an employer, whose answer may also be a company without an id. */
export const useUserCompanyQuery = query((userId: Id) => ({
  key: buildUserCompanyQueryKey(userId),
  get: url<Company | null>`/users/${userId}/company`,
  shape: orElse(companyShape, null),
}))
