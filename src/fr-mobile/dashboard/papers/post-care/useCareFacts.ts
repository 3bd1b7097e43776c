import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useGetAvailableCareTypes } from '@/api-sdk/fr/insurance/documentRecognition'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { useRemainingUsageQueries } from '@/api-sdk/fr/insurance/remainingUsage'
import { usePrivacySettingQuery } from '@/api-sdk/common/privacy'
import { mayStillBeClaimed, useOtherCovers } from '../../../policy/otherCovers'
import { useMyCoverage } from '../../../policy/useMyCoverage'
import { useAvailableCareTypesForBeneficiaries } from '../sent/careTypeHubs'
import { beneficiariesToShow } from '../../../policy/beneficiariesToShow'
import { isMember } from '../../../policy/isMember'

/** All that the steps are decided on. The member comes first in the household. */
export function useCareFacts() {
  const userId = useCurrentUserId()
  const hubs = useGetAvailableCareTypes({})
  const beneficiaries = useBeneficiariesQuery(userId)
  const people = listedSoFar(beneficiaries.data)
    .filter(({ isCancelled }) => !isCancelled)
    .sort((a, b) => Number(isMember(b, userId)) - Number(isMember(a, userId)))
  const ownHubs = useAvailableCareTypesForBeneficiaries(people)
  const visible = beneficiariesToShow(people, userId, usePrivacySettingQuery(userId).data)
  const { guarantees } = useMyCoverage()
  const otherCovers = useOtherCovers(useUserPolicyQuery(userId).data?.id)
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
