import { useDependentsQuery } from '@/api-sdk/be/family'
import { isSameId, useCurrentUserId } from '@/api-sdk/core'

/** Everybody on the policy. `viewer` is the signed-in member's own entry. */
export function useFamily() {
  const userId = useCurrentUserId()
  const query = useDependentsQuery({})
  const dependents = query.data ?? []
  return {
    query,
    dependents,
    viewer: dependents.find(({ user }) => isSameId(user.id, userId)),
    primary: dependents.find(({ type }) => type === 'primary'),
    /** A saved list may lack somebody who has been added since. */
    isLoading: query.isFetching || !query.isFetched,
  }
}
