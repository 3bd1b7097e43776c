import { query, url, type Id } from '../../core'
import { capabilitiesShape, type Capabilities } from '../records/user'

export const useCapabilitiesQuery = query((userId: Id) => ({
  key: ['useCapabilitiesQuery', 'capabilities', { userId }],
  get: url<Capabilities>`/users/${userId}/capabilities`,
  shape: capabilitiesShape,
}))
