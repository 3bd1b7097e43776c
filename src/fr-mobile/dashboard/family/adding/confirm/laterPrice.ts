import { AmountSource, type Cost } from '../../../../pricing/Cost'
import { formatCost } from '../../../../pricing/formatCost'

/** What the member pays once the discount that holds on `day` has ended, and its last day. */
export function findLaterPrice(cost: Cost, day: string) {
  const lastDay = cost.discounts
    .filter(({ validityPeriod: { startDate, endDate } }) => startDate <= day && endDate && day <= endDate)
    .map(({ validityPeriod }) => validityPeriod.endDate ?? '')
    .sort()[0]
  const rises = cost.fixedAmount(AmountSource.Member, false) > cost.fixedAmount(AmountSource.Member, true)
  return lastDay && rises ? { lastDay, price: formatCost(cost, { discounted: false }) ?? '' } : undefined
}
