import { forCurrentUser, ifMissing, ifNone, orElse, query, url, type Id } from '../core/endpoints'
import type { Address } from './user'

const NO_ADDRESS = { street: '', postalCode: '', city: '' }

export const useAddressQuery = forCurrentUser(
  query((userId: Id) => ({
    key: ['useAddressQuery', { userId }],
    get: url<Address>`/users/${userId}/address`,
    // Somebody without an address gives it in the form that reads this.
    shape: ifMissing(
      { street: orElse('string', ''), postalCode: orElse('string', ''), city: orElse('string', '') },
      NO_ADDRESS,
    ),
    recover: ifNone(NO_ADDRESS),
  })),
)
