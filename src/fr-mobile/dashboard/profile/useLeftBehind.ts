import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { getNonEndedNorCancelledBeneficiaries } from '../../identity/family'
import { isMember } from '../../policy/isMember'
import { useFormerFamilies } from '../../policy/useFormerFamilies'
import { identityOf } from '../family/adding/steps'

/** Who was insured with the member until the former cover ended, as in a job before, and isn't on this one. */
export function useLeftBehind() {
  const userId = useCurrentUserId()
  const { data: family, isIncomplete } = useBeneficiariesQuery(userId)
  const covers = useFormerFamilies()
  const former = covers.find(({ isActive }) => !isActive)
  const running = covers.filter(({ isActive }) => isActive)
  if (!family || isIncomplete || !former || running.some(({ insured }) => !insured)) return []
  // Whoever stays on an own contract that still runs is covered, and would pay twice.
  if (running.some(({ isRelative }) => !isRelative)) return []
  // So would whoever is on a partner's cover.
  const elsewhere = running.flatMap(({ insured = [] }) => getNonEndedNorCancelledBeneficiaries(insured))
  const covered = [...family, ...elsewhere]
  const { policyId, people } = former
  const me = people.find((one) => isMember(one, userId))
  return people
    .filter(
      (person) =>
        !person.isCancelled &&
        person.endDate === me?.endDate &&
        // Whoever was added again may have a new profile.
        !covered.some(
          (one) =>
            one.insuranceProfileId === person.insuranceProfileId || identityOf(one) === identityOf(person),
        ),
    )
    .map((person) => ({ policyId, person }))
}
