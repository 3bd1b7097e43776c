import { useDependentsQuery } from '@/api-sdk/be/family'
import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { entryOf } from '../family/people'

/** Everybody on the policy. `viewer` is the signed-in member's own entry. */
export function useFamily() {
  const userId = useCurrentUserId()
  const query = useDependentsQuery({})
  const dependents = listedSoFar(query.data)
  return {
    query,
    dependents,
    viewer: entryOf(dependents, userId),
    primary: dependents.find(({ type }) => type === 'primary'),
    /** A saved list may lack somebody who has been added since. */
    isLoading: query.isFetching || !query.isFetched,
  }
}
