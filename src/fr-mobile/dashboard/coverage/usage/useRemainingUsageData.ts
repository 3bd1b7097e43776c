import { usePrivacySettingQuery } from '@/api-sdk/common/privacy'
import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useRemainingUsageQueries } from '@/api-sdk/fr/insurance/remainingUsage'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { beneficiariesToShow } from '../../../policy/beneficiariesToShow'

/** An entry may be missing, while that member is still loading. */
export type Members = readonly (Beneficiary | null | undefined)[]

export const activeAmong = (members: Members = []) =>
  members.filter((member): member is Beneficiary => Boolean(member?.isActive))

/** Each active member with their usages, which are absent after a failure. Empty until all have answered. */
export function useRemainingUsageData({ beneficiaries }: { beneficiaries?: Members }) {
  const members = activeAmong(beneficiaries)
  const answers = useRemainingUsageQueries(members.map(({ insuranceProfileId }) => insuranceProfileId))
  if (answers.some(({ isLoading }) => isLoading)) return []
  return members.map((member, index) => [member, answers[index]?.data] as const)
}

/**
 * What is left of these for each member: without `beneficiaries`, those whose cares the reader may see. It `isComplete` once
 * it is known of all of them.
 */
export function useUsagesOf(shortCodes: readonly string[], beneficiaries?: Members) {
  const userId = useCurrentUserId()
  const household = useBeneficiariesQuery(userId).data
  const settings = usePrivacySettingQuery(userId).data
  const members = activeAmong(
    beneficiaries ?? (household && beneficiariesToShow(household, userId, settings)),
  )
  const matches = useRemainingUsageData({ beneficiaries: members })
    .map(([member, usages = []]) => ({
      member,
      usages: usages.filter(({ shortCode }) => shortCodes.includes(shortCode)),
    }))
    .filter(({ usages }) => usages.length > 0)
  return { matches, isComplete: matches.length === members.length }
}
