import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesFromPolicyQuery, useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useGetAvailableCareTypes } from '@/api-sdk/fr/insurance/documentRecognition'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { useRemainingUsageQueries } from '@/api-sdk/fr/insurance/remainingUsage'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import type { UserState } from '@/api-sdk/fr/records/user'
import { usePrivacySettingQuery } from '@/api-sdk/common/privacy'
import { mayStillBeClaimed, useOtherCovers } from '../../../policy/otherCovers'
import { useMyCoverage } from '../../../policy/useMyCoverage'
import { useAvailableCareTypesForBeneficiaries } from '../sent/careTypeHubs'
import { beneficiariesToShow } from '../../../policy/beneficiariesToShow'
import { isMember } from '../../../policy/isMember'

const isSamePerson = (one: Beneficiary, other: Beneficiary) =>
  one.insuranceProfileId === other.insuranceProfileId

/**
 * Whom the member has insured under other policies, as in a job before, whose last bills may still come. The next cover
 * needn't have taken them along.
 */
function useFormerFamily(otherCovers: UserState[] | undefined) {
  const held = listedSoFar(otherCovers).filter(
    (cover) => cover.type !== 'beneficiary' && cover.policyId && mayStillBeClaimed([cover]),
  )
  const policyIds = [...new Set(held.map(({ policyId }) => policyId))]
  return useBeneficiariesFromPolicyQuery.many(policyIds).flatMap(({ data }) => listedSoFar(data))
}

/** All that the steps are decided on. The member comes first in the household. */
export function useCareFacts() {
  const userId = useCurrentUserId()
  const hubs = useGetAvailableCareTypes({})
  const beneficiaries = useBeneficiariesQuery(userId)
  const { data: policy } = useUserPolicyQuery(userId)
  const otherCovers = useOtherCovers(policy?.id)
  // Until the present policy is known, it counts as another.
  const formerFamily = useFormerFamily(policy === undefined ? undefined : otherCovers)
  const people = [...listedSoFar(beneficiaries.data), ...formerFamily]
    .filter(({ isCancelled }) => !isCancelled)
    .filter((one, index, all) => index === all.findIndex((other) => isSamePerson(one, other)))
    .sort((a, b) => Number(isMember(b, userId)) - Number(isMember(a, userId)))
  const ownHubs = useAvailableCareTypesForBeneficiaries(people)
  const visible = beneficiariesToShow(people, userId, usePrivacySettingQuery(userId).data)
  const { guarantees } = useMyCoverage()
  // Nobody has asked for the day of the care, and the cover before this one may have paid for more.
  const isSureOfCover = otherCovers !== undefined && !mayStillBeClaimed(otherCovers)
  const usages = useRemainingUsageQueries(
    isSureOfCover ? visible.map(({ insuranceProfileId }) => insuranceProfileId) : undefined,
  )

  return {
    hubs: listedSoFar(hubs.data?.careTypeHubs),
    household: people.map((person, index) => ({
      ...person,
      hubs: ownHubs[index],
      usages: usages[visible.indexOf(person)]?.data,
    })),
    guarantees,
    coverage: isSureOfCover ? guarantees : undefined,
    // The others only bring warnings: nobody waits for them.
    isLoading: hubs.isLoading || beneficiaries.isLoading,
    refetch: () => Promise.all([hubs.refetch(), beneficiaries.refetch()]),
  }
}
