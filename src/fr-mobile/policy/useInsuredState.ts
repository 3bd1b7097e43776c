import { isSameId, type Id } from '@/api-sdk/core'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { isUserStateWithPolicy } from '@/api-sdk/fr/insurance/userStateRules'
import { useCurrentUserStateQuery } from '@/api-sdk/fr/insurance/userStates'
import { useToday } from '@/foundation/today'
import { isCoveredOn } from './coverPeriod'
import { findNewCover } from './useNewCover'

/**
 * The member's state that tells of their cover. An exemption, or an invitation to the next job, has no policy: then it is
 * that of the cover to come or, without any, of the latest. Two covers can run at once, as when a relative's goes on for a
 * while beside that of the member's own job: then it is the one whose policy the server names.
 */
export function useInsuredState(userId: Id | null | undefined) {
  const states = useCurrentUserStateQuery(userId)
  const { currentUserState: current, indexedUserStates } = states.data
  const policyId = useUserPolicyQuery(userId).data?.id
  const today = useToday()
  const { active, future, former } = indexedUserStates.byStatus
  const named = active.find((state) => isUserStateWithPolicy(state) && isSameId(state.policyId, policyId))
  const chosen = current?.policyId ? current : [...future, ...former].find(isUserStateWithPolicy)
  const newCover = named && isCoveredOn(today, named) ? undefined : findNewCover(indexedUserStates, today)
  return { ...states, data: newCover ?? named ?? chosen ?? current }
}
