import type { Discount } from '@/api-sdk/fr/records/costs'
import { AmountSource, type Cost } from './Cost'
import { formatCost } from './formatCost'

/** Those that hold on that day, "yyyy-mm-dd". The server's lists also tell of others. */
export const discountsOn = (discounts: readonly Discount[], day: string) =>
  discounts.filter(
    ({ validityPeriod: { startDate, endDate } }) => startDate <= day && (!endDate || day <= endDate),
  )

/** What the member pays once the first of the discounts that hold on `day` has ended, and its last day. */
export function findLaterPrice(cost: Cost, day: string) {
  const lastDay = discountsOn(cost.discounts, day)
    .flatMap(({ validityPeriod }) => validityPeriod.endDate ?? [])
    .sort()[0]
  const [before, after] = [false, true].map((discounted) => cost.bounds(AmountSource.Member, discounted).max)
  return lastDay && before !== after
    ? { lastDay, price: formatCost(cost, { discounted: false }) ?? '' }
    : undefined
}
