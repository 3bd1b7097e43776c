import type { Id } from '@/api-sdk/core'
import { isUserStateWithPolicy } from '@/api-sdk/fr/insurance/userStateRules'
import { useCurrentUserStateQuery } from '@/api-sdk/fr/insurance/userStates'

/**
 * The member's state that tells of their cover. An exemption, or an invitation to the next job, has no policy: then it is
 * that of the cover to come or, without any, of the latest.
 */
export function useInsuredState(userId: Id | null | undefined) {
  const states = useCurrentUserStateQuery(userId)
  const { currentUserState: current, indexedUserStates } = states.data
  const { future, former } = indexedUserStates.byStatus
  const insured = current?.policyId ? current : [...future, ...former].find(isUserStateWithPolicy)
  return { ...states, data: insured ?? current }
}
