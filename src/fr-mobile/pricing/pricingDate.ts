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

type PricedPolicy = Pick<UserState, 'startDate' | 'endDate'>

/** That day, or today once it is past. Nobody is priced after the policy's last day. */
const getDayToPrice = (policy: PricedPolicy, day: string) =>
  clamp(clamp(getPricingDate(policy), { lower: day }), { upper: policy.endDate })

/** Those of a household who haven't left by that day: some may have yet to join. */
export function getStayingPeople<Person extends Period>(
  household: readonly Person[],
  policy: PricedPolicy,
  day = '',
) {
  const onDay = getDayToPrice(policy, day)
  return household.filter((person) => (getCoverPeriod(policy, person).lastDay ?? onDay) >= onDay)
}

/** Those of a household who cost something on that day: the others have left, or have yet to join. */
export function getPricedPeople<Person extends Period>(
  household: readonly Person[],
  policy: PricedPolicy,
  day = '',
) {
  const onDay = getDayToPrice(policy, day)
  return getStayingPeople(household, policy, day).filter(
    (person) => (getCoverPeriod(policy, person).firstDay ?? '') <= onDay,
  )
}
