/*
 * Turns price records of the server, whose amounts sit in flat keys in cents, into `Cost` objects.
 * `priceOf` picks the shape by the keys that a record has: employee amounts give shares for the
 * member, the company and the total, and anything else is read as a total that the member bears
 * alone. Amounts are read through `amountOf`, so a record with a gap throws instead of giving a
 * wrong price. Two methods start from finished costs instead: one picks the matching zero, the
 * other merges several costs into a range.
 */
import type { BeneficiaryType } from '@/api-sdk/fr/enums/contracts'
import type {
  AmountName,
  BeneficiaryEntryCost,
  BeneficiaryEntryPrice,
  CostAmounts,
  Payer,
} from '@/api-sdk/fr/records/costs'
import { Cost, CostConstants, type Share } from './Cost'

// The kind of an entry shows in which keys it has.
export const isBeneficiaryEntryCostEmployee = (entry: CostAmounts) => 'employeeCostInCents' in entry
export const isBeneficiaryEntryCostRangeEmployee = (entry: CostAmounts) => 'employeeCostInCentsMin' in entry

/**
 * An amount of 0 passes, since the check is on the type. A key that is there but holds null
 * throws.
 */
function amountOf(entry: CostAmounts, name: AmountName) {
  const amount = entry[name]
  if (typeof amount !== 'number') throw new Error(`A price lacks its ${name}`)
  return amount
}

/**
 * The key is put together from its parts: for `employee` after discount in a range,
 * `employeeCostAfterDiscountInCentsMin` and the same with `Max`. Without a range both suffixes are
 * empty, so min and max read one key and are equal.
 */
function shareOf(entry: CostAmounts, payer: Payer, isRange: boolean): Share {
  const bounds = (moment: '' | 'AfterDiscount') => ({
    min: amountOf(entry, `${payer}Cost${moment}InCents${isRange ? 'Min' : ''}`),
    max: amountOf(entry, `${payer}Cost${moment}InCents${isRange ? 'Max' : ''}`),
  })
  return { beforeDiscount: bounds(''), afterDiscount: bounds('AfterDiscount') }
}

const employeePrice = (entry: CostAmounts, isRange: boolean) => ({
  isRange,
  salaryRate: isRange ? entry.salaryRate : undefined,
  shares: {
    member: shareOf(entry, 'employee', isRange),
    participation: shareOf(entry, 'company', isRange),
    total: shareOf(entry, 'total', isRange),
  },
})

/**
 * The employee keys are tested first. An entry that also has totals would otherwise lose the split
 * between member and company.
 */
function priceOf(entry: CostAmounts) {
  if (isBeneficiaryEntryCostEmployee(entry)) return employeePrice(entry, false)
  if (isBeneficiaryEntryCostRangeEmployee(entry)) return employeePrice(entry, true)
  const total = shareOf(entry, 'total', false)
  return { shares: { member: total, total } }
}

/**
 * The entry's own names and ids are spread after the rule's `extraInfo`, so they win where a key
 * is in both.
 */
function buildCost(entry: BeneficiaryEntryCost) {
  const { fullName, userId, enrollmentId, discounts, pricingRule } = entry
  const { price, pricingType, extraInfo } = pricingRule
  return new Cost({
    ...priceOf(entry),
    currency: price.currency,
    discounts,
    extraInfo: { ...extraInfo, fullName, userId, enrollmentId, pricingType },
  })
}

/**
 * Needs at least one share: the minimum of an empty list is Infinity. Shares of 3000 to 3000 and
 * 5000 to 6000 give 3000 to 6000.
 */
function spanOf(shares: Share[]): Share {
  const span = (moment: keyof Share) => ({
    min: Math.min(...shares.map((share) => share[moment].min)),
    max: Math.max(...shares.map((share) => share[moment].max)),
  })
  return { beforeDiscount: span('beforeDiscount'), afterDiscount: span('afterDiscount') }
}

interface Priced {
  beneficiaries: readonly { beneficiaryType: BeneficiaryType; base: Cost; totalCost: Cost }[]
}

export const CostFactory = {
  buildCost,
  buildCostOrUndefined: (entry?: BeneficiaryEntryCost | null) => (entry ? buildCost(entry) : undefined),

  /** The nothing that can be added to `cost`. */
  zero_cost(cost: Cost) {
    if (cost.isFixedCostWithParticipation()) return CostConstants.ZERO_FIXED_COST_WITH_PARTICIPATION
    if (cost.isRangedCostWithParticipation()) return CostConstants.ZERO_RANGED_COST_WITH_PARTICIPATION
    return cost.isRangeCostType() ? CostConstants.ZERO_RANGED_COST : CostConstants.ZERO_FIXED_COST
  },

  createCostFromTotalCost(currency: string, entry: CostAmounts) {
    if (!('totalCostInCents' in entry || 'totalCostInCentsMin' in entry))
      throw new Error('Invalid total cost type')
    // `salaryRate` stands after the spread to clear the one that a range brings along.
    return new Cost({ ...priceOf(entry), currency, salaryRate: undefined })
  },

  /** From the cheapest to the dearest of the simulated people of one kind. */
  buildEstimatedCost({ beneficiaries }: Priced, type: BeneficiaryType) {
    // People who already have an enrollment are left out. That is read from `base`, while the
    // price taken is `totalCost`.
    const costs = beneficiaries
      .filter(({ beneficiaryType, base }) => beneficiaryType === type && !base.extraInfo.enrollmentId)
      .map(({ totalCost }) => totalCost)
    // Keeps an empty list away from `spanOf`. The costs are taken to share the currency of the
    // first.
    if (!costs[0]) return null
    const range = new Cost({
      isRange: true,
      currency: costs[0].currency,
      discounts: costs.flatMap(({ discounts }) => discounts),
      shares: {
        member: spanOf(costs.map(({ shares }) => shares.member)),
        total: spanOf(costs.map(({ shares }) => shares.total)),
      },
    })
    return range.hasFixedRange() ? range.toFixedCost() : range
  },

  /** A line of an offer's price grid. */
  buildCostFromBeneficiaryEntryPrice: (entry: BeneficiaryEntryPrice) =>
    new Cost(employeePrice(entry, !entry.isFixedAmount)),
}
