import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useGetAvailableCareTypes } from '@/api-sdk/fr/insurance/documentRecognition'
import { useRemainingUsageQueries } from '@/api-sdk/fr/insurance/remainingUsage'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { usePrivacySettingQuery } from '@/api-sdk/common/privacy'
import { mayStillBeClaimed, useOtherCovers } from '../../../policy/otherCovers'
import { useFormerFamilies } from '../../../policy/useFormerFamilies'
import { useMyCoverage } from '../../../policy/useMyCoverage'
import { useAvailableCareTypesForBeneficiaries } from '../sent/careTypeHubs'
import { beneficiariesToShow } from '../../../policy/beneficiariesToShow'
import { isMember } from '../../../policy/isMember'
import { useIsCoveredNowOrLater } from '../../../policy/useMyCoverPeriod'

const isSamePerson = (one: Beneficiary, other: Beneficiary) =>
  one.insuranceProfileId === other.insuranceProfileId

/** All that the steps are decided on. The member comes first in the household. */
export function useCareFacts() {
  const userId = useCurrentUserId()
  const hubs = useGetAvailableCareTypes({})
  const beneficiaries = useBeneficiariesQuery(userId)
  const isCovered = useIsCoveredNowOrLater()
  const otherCovers = useOtherCovers()
  const formerPeople = useFormerFamilies().flatMap((former) => former.people)
  // While the present family isn't known, the one of an earlier cover mustn't stand for it: a single person isn't asked
  // whom the papers are for.
  const people = (beneficiaries.data ? [...beneficiaries.data, ...formerPeople] : [])
    .filter(({ isCancelled }) => !isCancelled)
    .filter((one, index, all) => index === all.findIndex((other) => isSamePerson(one, other)))
    .sort((a, b) => Number(isMember(b, userId)) - Number(isMember(a, userId)))
  const me = people.find((one) => isMember(one, userId))
  const ownHubs = useAvailableCareTypesForBeneficiaries(people)
  const visible = beneficiariesToShow(people, userId, usePrivacySettingQuery(userId).data)
  const { guarantees, isIncomplete } = useMyCoverage()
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
    /** The papers may be for somebody who isn't on the contract yet, such as a newborn. Its holder alone can add them. */
    mayAddPeople: me?.type === 'primary' && isCovered,
    guarantees,
    coverage: isSureOfCover && !isIncomplete ? guarantees : undefined,
    // The others only bring warnings: nobody waits for them.
    isLoading: hubs.isLoading || beneficiaries.isLoading,
    refetch: () => Promise.all([hubs.refetch(), beneficiaries.refetch()]),
  }
}
