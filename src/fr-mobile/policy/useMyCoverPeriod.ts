import { isSameId, useCurrentUserId } from '@/api-sdk/core'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { chooseCurrentUserState } from '@/api-sdk/fr/insurance/userStateRules'
import { useUserStatesQuery } from '@/api-sdk/fr/insurance/userStates'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { useToday } from '@/foundation/today'
import { getCoverPeriod } from './coverPeriod'

/** From when to when the signed-in member is covered by this policy. Without a policy, the cover counts as to come. */
export function useMyCoverPeriod(policy: Policy | null | undefined) {
  const states = useUserStatesQuery(useCurrentUserId(), false, false).data
  // A relative's state is their enrollment on the policy, like their record in the family's list. An employee's is the
  // job, which may end before the cover. Whoever has left and come back has two.
  const own = states?.filter(({ type, policyId }) => type === 'beneficiary' && isSameId(policyId, policy?.id))
  return getCoverPeriod(policy, chooseCurrentUserState(own).currentUserState, useToday())
}

const useMyPolicy = () => useUserPolicyQuery(useCurrentUserId()).data
const useCoverState = () => useMyCoverPeriod(useMyPolicy()).state

/** Whether a care of today is paid for: neither before the first day of the cover, nor after the last one. */
export const useIsCoveredToday = () => useCoverState() === 'running'

/** Whether the cover runs or is to come. Nobody is said to have none before that is known. */
export function useIsCoveredNowOrLater() {
  const policy = useMyPolicy()
  const { state } = useMyCoverPeriod(policy)
  return policy !== null && state !== 'over'
}

export const useHasCoverEnded = () => useCoverState() === 'over'
