import type { Discount, PricingRuleInfo } from '@/api-sdk/fr/records/costs'
import { isDefined } from '@/foundation/isDefined'

export const AmountSource = { Member: 'member', Participation: 'participation', Total: 'total' } as const
export type AmountSource = (typeof AmountSource)[keyof typeof AmountSource]

/** In cents. The two are equal in a fixed cost. */
export interface Bounds {
  min: number
  max: number
}

export interface Share {
  beforeDiscount: Bounds
  afterDiscount: Bounds
}

/** Whose price it is. Empty on totals and estimates. */
export interface CostExtraInfo extends PricingRuleInfo {
  fullName?: string | null
  userId?: number | null
  /** Missing for somebody who isn't enrolled yet. */
  enrollmentId?: number | null
  pricingType?: string
}

interface CostFields {
  /** The employer has a share only in a cost with participation. */
  shares: { member: Share; total: Share; participation?: Share }
  isRange?: boolean
  currency?: string
  discounts?: readonly Discount[]
  extraInfo?: CostExtraInfo
  salaryRate?: number | null
}

const DEFAULT_CURRENCY = 'EUR'

/** A monthly price: fixed or between two bounds, paid alone or with the employer. It never changes once built. */
export class Cost {
  readonly shares: CostFields['shares']
  readonly currency: string
  readonly discounts: readonly Discount[]
  readonly extraInfo: CostExtraInfo
  /** The price in percent of the salary. */
  readonly salaryRate?: number | null
  private readonly isRange: boolean

  constructor(fields: CostFields) {
    this.shares = fields.shares
    this.currency = fields.currency ?? DEFAULT_CURRENCY
    this.discounts = fields.discounts ?? []
    this.extraInfo = fields.extraInfo ?? {}
    this.salaryRate = fields.salaryRate
    this.isRange = fields.isRange ?? false
  }

  isRangeCostType() {
    return this.isRange
  }

  isFixedCostType() {
    return !this.isRange
  }

  hasParticipation() {
    return this.shares.participation !== undefined
  }

  isRangedCostWithParticipation() {
    return this.hasParticipation() && this.isRange
  }

  isFixedCostWithParticipation() {
    return this.hasParticipation() && !this.isRange
  }

  bounds(source: AmountSource, discounted: boolean) {
    const share = this.shares[source]
    if (!share) throw new Error('Invalid source')
    return discounted ? share.afterDiscount : share.beforeDiscount
  }

  amount(source: AmountSource, discounted: boolean) {
    const bounds = this.bounds(source, discounted)
    return this.isRange ? bounds : bounds.min
  }

  fixedAmount(source: AmountSource, discounted: boolean) {
    if (this.isRange) throw new Error('A range has no fixed amount')
    return this.bounds(source, discounted).min
  }

  isFreeBeforeDiscount() {
    return this.shares.member.beforeDiscount.max === 0
  }

  isFreeAfterDiscount() {
    return this.shares.member.afterDiscount.max === 0
  }

  /** It looks at the whole price, whoever gains by the discount. */
  hasDiscount() {
    const { beforeDiscount, afterDiscount } = this.shares.total
    return afterDiscount.min < beforeDiscount.min || afterDiscount.max < beforeDiscount.max
  }

  hasFixedRange() {
    return Object.values(this.shares)
      .flatMap((share) => (share ? [share.beforeDiscount, share.afterDiscount] : []))
      .every(({ min, max }) => min === max)
  }

  /** For a cost that `hasFixedRange`. */
  toFixedCost() {
    const { shares, currency, discounts, extraInfo } = this
    return new Cost({ shares, currency, discounts, extraInfo })
  }

  /** The same price for a member whose company pays nothing of it. */
  withoutParticipation() {
    const { isRange, currency, discounts, extraInfo } = this
    const { total } = this.shares
    // The rate is that of the member's share.
    return new Cost({ shares: { member: total, total }, isRange, currency, discounts, extraInfo })
  }

  sum(other?: Cost | null): Cost {
    return other ? add(this, other) : this
  }
}

const addBounds = (a: Bounds, b: Bounds) => ({ min: a.min + b.min, max: a.max + b.max })

const addShares = (a: Share, b: Share) => ({
  beforeDiscount: addBounds(a.beforeDiscount, b.beforeDiscount),
  afterDiscount: addBounds(a.afterDiscount, b.afterDiscount),
})

function add(a: Cost, b: Cost): Cost {
  // A range always goes first, and gives the sum its currency and its person.
  if (a.isFixedCostType() && b.isRangeCostType()) return add(b, a)
  if (a.hasParticipation() !== b.hasParticipation())
    throw new Error('Cannot sum costs with different participation types.')

  const [first, second] = [a.shares, b.shares]
  return new Cost({
    shares: {
      member: addShares(first.member, second.member),
      total: addShares(first.total, second.total),
      participation:
        first.participation && second.participation && addShares(first.participation, second.participation),
    },
    isRange: a.isRangeCostType(),
    currency: a.currency,
    extraInfo: a.extraInfo,
    discounts: [...a.discounts, ...b.discounts],
    salaryRate: b.isFixedCostType() || a.hasParticipation() ? a.salaryRate || b.salaryRate : undefined,
  })
}

type MaybeCosts = readonly (Cost | null | undefined)[]

export const CostSum = {
  sum: (a: Cost, b?: Cost | null) => a.sum(b),
  sumManyOrUndefined(costs: MaybeCosts) {
    const known = costs.filter(isDefined)
    return known.length ? known.reduce((total, cost) => total.sum(cost)) : undefined
  },
  sumMany(costs: MaybeCosts): Cost {
    const total = CostSum.sumManyOrUndefined(costs)
    if (!total) throw new Error('Cannot sum an empty list of costs.')
    return total
  },
}

const nothing: Share = { beforeDiscount: { min: 0, max: 0 }, afterDiscount: { min: 0, max: 0 } }
const alone = { member: nothing, total: nothing }
const withEmployer = { ...alone, participation: nothing }

export const CostConstants = {
  DEFAULT_CURRENCY,
  ZERO_FIXED_COST: new Cost({ shares: alone }),
  ZERO_RANGED_COST: new Cost({ shares: alone, isRange: true }),
  ZERO_FIXED_COST_WITH_PARTICIPATION: new Cost({ shares: withEmployer }),
  ZERO_RANGED_COST_WITH_PARTICIPATION: new Cost({ shares: withEmployer, isRange: true }),
}

/** The cost of the person who isn't enrolled yet. */
export function findNewBeneficiaryCost(costs: readonly Cost[]) {
  const cost = costs.find(({ extraInfo }) => !extraInfo.enrollmentId)
  if (cost?.isRangeCostType()) throw new Error('We only support fixed costs for new beneficiaries')
  return cost
}
