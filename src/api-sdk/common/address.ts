import { forCurrentUser, query, url, type Id } from '../core/endpoints'
import type { Address } from './user'

export const useAddressQuery = forCurrentUser(
  query((userId: Id) => ({
    key: ['useAddressQuery', { userId }],
    get: url<Address>`/users/${userId}/address`,
    shape: { street: 'string', postalCode: 'string', city: 'string' },
  })),
)
