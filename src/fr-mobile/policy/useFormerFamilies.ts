import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesFromPolicyQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { newestFirst } from '@/foundation/dates'
import { mayStillBeClaimed, useOtherCovers } from './otherCovers'

/**
 * Whom the member has insured under other policies, as in a job before: the latest first, while bills may still come of
 * them. The next cover needn't have taken everybody along. An own contract may go on beside it.
 */
export function useFormerFamilies() {
  const policy = useUserPolicyQuery(useCurrentUserId()).data
  const otherCovers = useOtherCovers(policy?.id)
  // Until the present policy is known, it counts as another.
  const held = listedSoFar(policy === undefined ? undefined : otherCovers)
    .filter((cover) => cover.type !== 'beneficiary' && mayStillBeClaimed([cover]))
    .sort((a, b) => newestFirst(a.endDate, b.endDate))
  const policyIds = [...new Set(held.flatMap(({ policyId }) => policyId ?? []))]
  const families = useBeneficiariesFromPolicyQuery.many(policyIds)
  return policyIds.map((id, index) => ({
    policyId: id,
    isActive: held.some(({ policyId, isActive }) => policyId === id && isActive),
    people: listedSoFar(families[index]?.data),
  }))
}
