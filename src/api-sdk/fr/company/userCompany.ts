import { orNull, query, url, type Id } from '../../core'
import { buildUserCompanyQueryKey } from '../keys'
import { companyShape, type Company } from '../records/company'

/** Null for a member without an employer. */
export const useUserCompanyQuery = query((userId: Id) => ({
  key: buildUserCompanyQueryKey(userId),
  get: url<Company | null>`/users/${userId}/company`,
  shape: orNull(companyShape),
}))
