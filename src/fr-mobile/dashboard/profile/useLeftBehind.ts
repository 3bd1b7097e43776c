import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { isMember } from '../../policy/isMember'
import { useFormerFamilies } from '../../policy/useFormerFamilies'

/** Who was insured with the member until the former cover ended, as in a job before, and isn't on this one. */
export function useLeftBehind() {
  const userId = useCurrentUserId()
  const { data: family, isIncomplete } = useBeneficiariesQuery(userId)
  const covers = useFormerFamilies()
  // Whoever stays on an own contract that still runs is covered, and would pay twice.
  if (!family || isIncomplete || !covers[0] || covers.some(({ isActive }) => isActive)) return []
  const { policyId, people } = covers[0]
  const me = people.find((one) => isMember(one, userId))
  return people
    .filter(
      ({ insuranceProfileId, endDate, isCancelled }) =>
        !isCancelled &&
        endDate === me?.endDate &&
        !family.some((one) => one.insuranceProfileId === insuranceProfileId),
    )
    .map((person) => ({ policyId, person }))
}
