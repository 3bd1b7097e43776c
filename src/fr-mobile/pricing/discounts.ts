import type { Discount } from '@/api-sdk/fr/records/costs'
import { AmountSource, type Cost } from './Cost'

/** Those that hold on that day, "yyyy-mm-dd". The server's lists also tell of others. */
export const discountsOn = (discounts: readonly Discount[], day: string) =>
  discounts.filter(
    ({ validityPeriod: { startDate, endDate } }) => startDate <= day && (!endDate || day <= endDate),
  )

/** The last day of the discount that ends first, of those that hold on `day`: then the price rises. */
export const findFirstEnd = (discounts: readonly Discount[], day: string) =>
  discountsOn(discounts, day)
    .flatMap(({ validityPeriod }) => validityPeriod.endDate ?? [])
    .sort()[0]

/** The same for what one price holds, if the member gains by it. It ends with the cover, whose last day may be known. */
export function findDiscountEnd(cost: Cost, day: string, lastDay?: string | null) {
  const [before, after] = [false, true].map((discounted) => cost.bounds(AmountSource.Member, discounted).max)
  const end = before === after ? undefined : findFirstEnd(cost.discounts, day)
  return end && lastDay && lastDay < end ? lastDay : end
}
