import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { getAge } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import { isMember } from '../../policy/isMember'

/** From then on, a child's allowance and frames are those of an adult. */
const GROWN_UP_AGE = 16

/** Who in the family wears adults' frames. Whoever has an account of their own does. */
export function useGrownUps() {
  const userId = useCurrentUserId()
  const today = useToday()
  const household = useBeneficiariesQuery(userId)
  const grownUpIds = household.data
    ?.filter(
      (person) =>
        isMember(person, userId) || (person.birthDate && getAge(person.birthDate, today) >= GROWN_UP_AGE),
    )
    .flatMap((person) => person.userId ?? [])
  return { household, grownUpIds }
}
