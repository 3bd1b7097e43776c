import { useMemo } from 'react'
import { useRawApi } from '../core'
import { authEndpoints } from './auth'
import { userEndpoints, type CommonUser } from './user'

/** The endpoint groups that every country has. A country passes its own types for the user and the dependents. */
export function useApi<User = CommonUser, Dependent = unknown>() {
  const api = useRawApi()
  return useMemo(() => ({ auth: authEndpoints(api), user: userEndpoints<User, Dependent>(api) }), [api])
}
