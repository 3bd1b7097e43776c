import { useRemainingUsageQueries } from '@/api-sdk/fr/insurance/remainingUsage'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'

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
