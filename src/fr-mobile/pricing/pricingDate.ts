import type { UserState } from '@/api-sdk/fr/records/user'
import { readToday } from '@/foundation/dates'
import { getCoverPeriod } from '../policy/coverPeriod'

/** For "yyyy-mm-dd" texts as well as for dates. A missing bound doesn't bind. */
export function clamp<Value extends string | Date>(
  value: Value,
  { lower, upper }: { lower?: Value | null; upper?: Value | null },
) {
  if (lower && value < lower) return lower
  return upper && value > upper ? upper : value
}

/** Prices are today's. A cover that is yet to begin has those of its first day, one that is over those of its last. */
export const getPricingDate = (state?: Pick<UserState, 'startDate' | 'endDate'>) =>
  clamp(readToday(), { lower: state?.startDate, upper: state?.endDate })

type Period = NonNullable<Parameters<typeof getCoverPeriod>[0]>

/** Those of a household who cost something by that day, today unless it is later: the others have yet to join. */
export function getPricedPeople<Person extends Period>(
  household: readonly Person[],
  policy: Pick<UserState, 'startDate' | 'endDate'>,
  day = '',
) {
  const onDay = clamp(getPricingDate(policy), { lower: day })
  return household.filter((person) => (getCoverPeriod(policy, person).firstDay ?? '') <= onDay)
}
