import type { CompanyPricing } from '@/api-sdk/fr/insurance/contractPricing'
import type { ContractPrices } from '@/api-sdk/fr/records/contract'
import type { BeneficiaryEntryPrice } from '@/api-sdk/fr/records/costs'
import { AmountSource, type Cost } from '../../../pricing/Cost'
import { CostFactory } from '../../../pricing/CostFactory'
import { getCompanyCost, takeOff } from '../../../pricing/household/personPrices'
import type { ChildrenPricingGroup } from '../breakdown/simulatedCostsToCostBreakdown'

/** What each kind of person costs. A grid leaves out those without a cost. */
export interface PriceGridPricing {
  primary?: Cost
  partner?: Cost
  children?: ChildrenPricingGroup
  adultChildren?: ChildrenPricingGroup
  family?: Cost
}

/** What a contract's price list says of each kind of person. */
export interface BeneficiaryPrice {
  primary: BeneficiaryEntryPrice
  partner: BeneficiaryEntryPrice
  children: BeneficiaryEntryPrice
  family: BeneficiaryEntryPrice
  adultChildren?: BeneficiaryEntryPrice | null
  /** From this age on, a child costs as much as an adult one. */
  minAdultChildAge?: number | null
  /** The last age at which a child is covered. */
  maxChildAge: number
}

export function buildPriceGridPropsPricingFromBeneficiaryPrice(price: BeneficiaryPrice): PriceGridPricing {
  const { minAdultChildAge, maxChildAge, adultChildren } = price
  const costOf = CostFactory.buildCostFromBeneficiaryEntryPrice
  return {
    primary: costOf(price.primary),
    partner: costOf(price.partner),
    children: {
      minAgeIncluded: 0,
      maxAgeIncluded: minAdultChildAge ? minAdultChildAge - 1 : maxChildAge,
      cost: costOf(price.children),
    },
    adultChildren:
      minAdultChildAge && adultChildren
        ? { minAgeIncluded: minAdultChildAge, maxAgeIncluded: maxChildAge, cost: costOf(adultChildren) }
        : undefined,
    family: costOf(price.family),
  }
}

/** What is taken off a price of the list is taken off this one too. */
function priceLocally(total: number, rate: number, listed: BeneficiaryEntryPrice): BeneficiaryEntryPrice {
  const company = getCompanyCost(total, rate)
  const employee = total - company
  const { employeeCostInCents = 0, companyCostInCents = 0 } = listed
  const { employeeCostAfterDiscountInCents = 0, companyCostAfterDiscountInCents = 0 } = listed
  const employeeAfter = takeOff(employee, employeeCostInCents - employeeCostAfterDiscountInCents)
  const companyAfter = takeOff(company, companyCostInCents - companyCostAfterDiscountInCents)
  return {
    isFixedAmount: true,
    employeeCostInCents: employee,
    employeeCostAfterDiscountInCents: employeeAfter,
    companyCostInCents: company,
    companyCostAfterDiscountInCents: companyAfter,
    totalCostInCents: total,
    totalCostAfterDiscountInCents: employeeAfter + companyAfter,
  }
}

/** A company's price list is that of the general scheme. Whoever has the local one pays by the contract's own rules. */
export const listLocalPrices = (
  { primaryPrice, partnerPrice, childPrice, familyPrice }: ContractPrices,
  { base, participation }: CompanyPricing,
): CompanyPricing['base'] => ({
  primary: priceLocally(primaryPrice, participation.primary, base.primary),
  partner: priceLocally(partnerPrice, participation.partner, base.partner),
  children: priceLocally(childPrice, participation.children, base.children),
  family: priceLocally(familyPrice ?? 0, participation.family, base.family),
})

/** A family's one price replaces those of the partner and the children. */
export function getPriceGridRows({ primary, partner, children, adultChildren, family }: PriceGridPricing) {
  const hasFamilyPrice = family && family.bounds(AmountSource.Total, false).max > 0
  const childrenName = children && children.maxAgeIncluded > 0 ? 'children' : 'childrenOfAnyAge'
  const relatives = hasFamilyPrice
    ? [{ name: 'family' as const, cost: family }]
    : [
        { name: 'partner' as const, cost: partner },
        { name: childrenName, ...children } as const,
        { name: 'children' as const, ...adultChildren },
      ]
  return [{ name: 'primary' as const, cost: primary }, ...relatives].flatMap(({ cost, ...row }) =>
    cost ? [{ ...row, cost }] : [],
  )
}
