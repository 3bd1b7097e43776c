import type { Discount } from '@/api-sdk/fr/records/costs'
import { AmountSource, type Cost } from './Cost'

/** Those that hold on that day, "yyyy-mm-dd". The server's lists also tell of others. */
export const discountsOn = (discounts: readonly Discount[], day: string) =>
  discounts.filter(
    ({ validityPeriod: { startDate, endDate } }) => startDate <= day && (!endDate || day <= endDate),
  )

/** The last day of the discount that ends first, of those that hold on `day` and that the member gains by. */
export function findDiscountEnd(cost: Cost, day: string) {
  const [before, after] = [false, true].map((discounted) => cost.bounds(AmountSource.Member, discounted).max)
  if (before === after) return undefined
  return discountsOn(cost.discounts, day)
    .flatMap(({ validityPeriod }) => validityPeriod.endDate ?? [])
    .sort()[0]
}
