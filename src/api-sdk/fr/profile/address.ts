import { convertObjectKeysToSnakeCase, mutation, url, type Id } from '../../core'
import type { Address } from '../records/user'

type AddressFields = Pick<Address, 'street' | 'postalCode' | 'city'> &
  Partial<Pick<Address, 'id' | 'name' | 'country'>> & {
    updatedAt?: string
    userId?: Id | null
    /** For an administrator, who sets a company's address. */
    companyId?: Id | null
  }

/** With an `id` it changes that address, without one it gives the person or the company a new one. */
export const useCreateOrUpdateAddressMutation = mutation({
  ifLost: 'again',
  inTurn: 'address',
  send({ id, ...address }: AddressFields, { api }) {
    const body = convertObjectKeysToSnakeCase(address)
    return id ? api.patch(url<Address>`/addresses/${id}`, body) : api.post(url<Address>`/addresses`, body)
  },
  refresh: 'all',
  waits: true,
})
