import { isSameId, useCurrentUserId } from '@/api-sdk/core'
import { useIndexedUserStatesQuery } from '@/api-sdk/fr/insurance/userStates'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { mayStillBeClaimed } from './otherCovers'

/**
 * The cover that went on after the job before, for a member whose next one has begun, and may be over too. What was spent
 * under it may still wait for its proofs.
 */
export function useFormerPortability(policy: Policy | null | undefined) {
  const { former } = useIndexedUserStatesQuery(useCurrentUserId()).data.byStatus
  if (!policy) return undefined
  const before = former.filter(({ policyId }) => policyId && !isSameId(policyId, policy.id))
  // A cover that waits for the proof of the job's end hasn't gone on yet, so only its own answer tells of the portability.
  const lastJob = before.find((state) => state.type === 'employee' && mayStillBeClaimed([state]))
  return before.find(({ isAni }) => isAni) ?? lastJob
}
