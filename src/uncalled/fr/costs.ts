/*
 * Reshapes pricing data for display. A household's costs become one price for each group in a
 * grid, and a group without a cost stays undefined. Discounts have their two dates gathered into a
 * validity period, and the people of one type can be picked from a list.
 */
import { DiscountOrigin, type BeneficiaryType } from '@/api-sdk/fr/enums/contracts'
import type { BeneficiarySpec } from '@/api-sdk/fr/insurance/healthPricing'
import type { Discount, DiscountAmounts } from '@/api-sdk/fr/records/costs'
import type { PriceGridPricing } from '@/fr-mobile/dashboard/price/grid/priceGridPricing'
import type { BaseAndOptionsCosts } from '@/fr-mobile/pricing/BaseAndOptionsCosts'
import type { Cost } from '@/fr-mobile/pricing/Cost'

/**
 * The rest pattern takes out the two dates, so they don't also stay at the top level beside the
 * amounts.
 */
export const DiscountFactory = {
  buildDiscountsFromDiscountPricingResponse: (list: (DiscountAmounts & Discount['validityPeriod'])[]) =>
    list.map(({ startDate, endDate, ...amounts }): Discount => ({
      ...amounts,
      validityPeriod: { startDate, endDate },
      origin: DiscountOrigin.Other,
    })),
}

export const findBeneficiarySpecs = (specs: BeneficiarySpec[], type: BeneficiaryType) =>
  specs.filter((spec) => spec.type === type)

/**
 * Without a cost there is no band at all, so an absent group isn't mistaken for one that costs 0.
 */
function bandOf(cost: Cost | undefined): PriceGridPricing['children'] {
  if (!cost) return undefined
  const { minAgeIncluded, maxAgeIncluded } = cost.extraInfo
  return { minAgeIncluded: minAgeIncluded ?? 0, maxAgeIncluded: maxAgeIncluded ?? 0, cost }
}

/** From what a household costs. */
export function buildPriceGridPropsPricingFromBaseAndOptionsCosts(
  costs: BaseAndOptionsCosts,
): PriceGridPricing {
  // One family-priced person besides the holder is enough. The holder's own pricing type is left
  // out of the question.
  const hasFamilyPrice = costs.beneficiaries.some(
    ({ beneficiaryType, totalCost }) =>
      beneficiaryType !== 'primary' && totalCost.extraInfo.pricingType === 'family',
  )
  return {
    primary: costs.primaryTotalCost(),
    partner: costs.partnerTotalCost(),
    children: bandOf(costs.childrenTotalCost()),
    adultChildren: bandOf(costs.adultChildrenTotalCost()),
    // The whole household's, for a child may carry the family's price alone.
    family: hasFamilyPrice ? costs.totalCost : undefined,
  }
}
