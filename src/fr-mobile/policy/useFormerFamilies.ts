import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesFromPolicyQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { newestFirst } from '@/foundation/dates'
import { isMember } from './isMember'
import { mayStillBeClaimed, useOtherCovers } from './otherCovers'
import { getOwnChildren } from './ownChildren'

/**
 * Whom the member has insured under other policies, as in a job before: the latest first, while bills may still come of
 * them. The next cover needn't have taken everybody along. An own contract may go on beside it. Of a policy that somebody
 * else held, who may have died since, it is the member and their children.
 */
export function useFormerFamilies() {
  const userId = useCurrentUserId()
  const former = listedSoFar(useOtherCovers())
    .filter((cover) => mayStillBeClaimed([cover]))
    .sort((a, b) => newestFirst(a.endDate, b.endDate))
  const policyIds = [...new Set(former.flatMap(({ policyId }) => policyId ?? []))]
  const families = useBeneficiariesFromPolicyQuery.many(policyIds)
  return policyIds.map((id, index) => {
    const covers = former.filter(({ policyId }) => policyId === id)
    const insured = families[index]?.data
    const people = listedSoFar(insured)
    const isRelative = covers.every(({ type }) => type === 'beneficiary')
    return {
      policyId: id,
      isActive: covers.some(({ isActive }) => isActive),
      /** Somebody else holds it. */
      isRelative,
      /** All of them, once they are known. */
      insured,
      people: isRelative
        ? [...people.filter((one) => isMember(one, userId)), ...getOwnChildren(people, userId)]
        : people,
    }
  })
}
