import type { Contract } from '@/api-sdk/fr/records/contract'
import type { Discount } from '@/api-sdk/fr/records/costs'
import type { InsuranceProfile } from '@/api-sdk/fr/records/insuranceProfile'
import type { Policy } from '@/api-sdk/fr/records/policy'
import type { BaseAndOptionsCosts } from '../../pricing/BaseAndOptionsCosts'
import { CostSum, type Cost } from '../../pricing/Cost'
import { showDiscount } from '../../pricing/household/showDiscount'
import { getCurrentNonFreeMonthDiscount } from './currentDiscount'
import { getFixedCosts } from './fixedCosts'

interface Household {
  member: InsuranceProfile
  policy: Policy
  contract: Contract
  costs: BaseAndOptionsCosts
}

const toMonths = ({ validityPeriod, ...discount }: Discount) => ({
  ...discount,
  startMonth: validityPeriod.startDate,
  endMonth: validityPeriod.endDate,
})

const toMonthlyDiscount = (discount: ReturnType<typeof toMonths>) => ({
  amountForPrimary: discount.amountForPrimaryInCents,
  amountForPartner: discount.amountForPartnerInCents,
  amountForChildren: discount.amountForChildrenInCents,
  amountForPrimaryPriceBracket: discount.amountForPrimaryPriceBracketInCents ?? 0,
  endMonth: discount.endMonth ?? '',
})

/** What the whole household costs its holder each month: the base, and the option beside it. */
export function getMonthlyCosts({ member, policy, contract, costs }: Household) {
  const base = CostSum.sumMany(costs.beneficiaries.map((person) => person.base))
  const option = CostSum.sumManyOrUndefined(costs.beneficiaries.map(({ activeOption }) => activeOption))
  const discount = getCurrentNonFreeMonthDiscount(base.discounts.map(toMonths), contract)
  const showDiscountInfo = showDiscount(policy, contract, discount && toMonthlyDiscount(discount), member)
  const totalOf = (cost: Cost) => ({
    total: {
      employeeCostInCents: cost.bounds('member', false).min,
      employeeCostAfterDiscountInCents: cost.bounds('member', true).min,
    },
  })
  return {
    base,
    discountEnd: showDiscountInfo ? discount?.endMonth : undefined,
    ...getFixedCosts({
      baseCosts: { ...totalOf(base), primary: { isFixedAmount: base.isFixedCostType() } },
      optionCosts: option && totalOf(option),
      showDiscountInfo,
    }),
  }
}
