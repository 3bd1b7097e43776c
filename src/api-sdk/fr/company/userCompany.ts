import { query, url, type Id } from '../../core'
import { buildUserCompanyQueryKey } from '../keys'
import type { Company } from '../records/company'

/** Null for a member without an employer. */
export const useUserCompanyQuery = query((userId: Id) => ({
  key: buildUserCompanyQueryKey(userId),
  get: url<Company | null>`/users/${userId}/company`,
}))
