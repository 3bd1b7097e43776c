import { isSameId, useCurrentUserId } from '@/api-sdk/core'
import { useIndexedUserStatesQuery } from '@/api-sdk/fr/insurance/userStates'
import type { Policy } from '@/api-sdk/fr/records/policy'

/**
 * The cover that went on after the job before, for a member whose next one has begun, and may be over too. What was spent
 * under it may still wait for its proofs.
 */
export function useFormerPortability(policy: Policy | null | undefined) {
  const { former } = useIndexedUserStatesQuery(useCurrentUserId()).data.byStatus
  if (!policy) return undefined
  return former.find(({ isAni, policyId }) => isAni && policyId && !isSameId(policyId, policy.id))
}
