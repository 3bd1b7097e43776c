import { isSameId, listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useUserDependentsQuery } from '@/api-sdk/es/family'

/** Everybody on the policy. `viewer` is the signed-in member's own entry. */
export function useFamily() {
  const userId = useCurrentUserId()
  const query = useUserDependentsQuery()
  const dependents = listedSoFar(query.data)
  return {
    query,
    dependents,
    viewer: dependents.find(({ user }) => isSameId(user.id, userId)),
    primary: dependents.find(({ type }) => type === 'primary'),
    partner: dependents.find(({ type }) => type === 'partner'),
  }
}
