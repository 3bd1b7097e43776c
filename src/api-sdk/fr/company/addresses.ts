// Where a company and its people are: only administrators' web pages ask for it. They change an address as members
// do (profile/address.ts).
import { query, url, type Id } from '../../core'

export const useAddressQuery = query((companyId: Id) => ({
  key: ['companies', { companyId }, 'addresses'],
  get: url`/companies/${companyId}/address`,
}))
/** One result for each company, in order. */
export const useAddressQueries = useAddressQuery.many

export const useUserAddressQuery = query((userId: Id) => ({
  key: [userId, 'address'],
  get: url`/users/${userId}/address`,
}))
