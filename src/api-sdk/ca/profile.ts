import { orFalse, orNull, query, url, type Id } from '../core'

export const CANADA_PROFILE_USER_QUERY_KEY = 'CANADA_PROFILE_USER'
export const CANADA_PROFILE_CAPABILITIES_QUERY_KEY = 'CANADA_PROFILE_CAPABILITIES'

export interface CaUser {
  email?: string | null
}

export interface CaCapabilities {
  /** The member has yet to go through the onboarding. */
  employeeOnboarding: boolean
}

export const useGetUserQuery = query((userId: Id) => ({
  key: [CANADA_PROFILE_USER_QUERY_KEY, { userId }],
  get: url<CaUser | null>`/ca/users/${userId}`,
  shape: orNull({ 'email?': 'string' }),
}))

export const useGetCapabilitiesQuery = query((userId: Id) => ({
  key: [CANADA_PROFILE_CAPABILITIES_QUERY_KEY, { userId }],
  get: url<CaCapabilities | null>`/ca/users/${userId}/capabilities`,
  shape: orNull({ employeeOnboarding: orFalse }),
}))
