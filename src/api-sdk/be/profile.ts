import { forCurrentUser, mutation, query, url, type Id } from '../core/endpoints'
import { QueryKeyTag } from './keys'
import { capabilitiesShape, userShape, type Capabilities, type User } from './records/user'

export const useUserQuery = query((userId: Id) => ({
  key: [QueryKeyTag.ProfileApi, 'useUserQuery', { userId }],
  get: url<User>`/users/${userId}`,
  shape: userShape,
}))

export const useCurrentUserQuery = forCurrentUser(useUserQuery)

const useUserCapabilitiesQuery = query((userId: Id) => ({
  key: [QueryKeyTag.ProfileApi, 'useCapabilitiesQuery', { userId }],
  get: url<Capabilities>`/users/${userId}/capabilities`,
  shape: capabilitiesShape,
}))

export const useCapabilitiesQuery = forCurrentUser(useUserCapabilitiesQuery)

export const useUserUpdateIbanMutation = mutation({
  ifLost: 'again',
  inTurn: 'iban',
  send: ({ userId, iban }: { userId: Id; iban: string }, { api }) =>
    api.patch(url`/users/${userId}/profile`, { iban }),
  refresh: 'all',
  waits: true,
})
