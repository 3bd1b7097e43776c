import { forCurrentUser, orElse, query, url, type Id } from '../core/endpoints'
import type { Address } from './user'

export const useAddressQuery = forCurrentUser(
  query((userId: Id) => ({
    key: ['useAddressQuery', { userId }],
    get: url<Address>`/users/${userId}/address`,
    // Somebody without an address gives it in the form that reads this.
    shape: { street: orElse('string', ''), postalCode: orElse('string', ''), city: orElse('string', '') },
  })),
)
