import type { Discount, SimulatedHealthCosts } from '@/api-sdk/fr/records/costs'
import { isDefined } from '@/foundation/isDefined'
import { AmountSource, type Cost } from '../../../pricing/Cost'
import { CostFactory } from '../../../pricing/CostFactory'
import type { CostBreakdownData } from './simulatedCostsToCostBreakdown'

/** The base and the option together. */
export function getTotalCost(simulation: SimulatedHealthCosts) {
  const { primary } = simulation.base
  const localTotal = primary.beneficiaryPrimaryIsAlsaceMoselle && simulation.alsaceMoselleAndOptionTotalCost
  return CostFactory.createCostFromTotalCost(
    primary.pricingRule.price.currency,
    localTotal || simulation.baseAndOptionTotalCost,
  )
}

/** What the person who is being added costs, with the option. */
export const getNewBeneficiaryCost = ({ base, option }: CostBreakdownData) =>
  base.newBeneficiaryCost?.sum(option?.newBeneficiaryCost)

export const companyPays = (cost: Cost) =>
  cost.hasParticipation() && cost.bounds(AmountSource.Participation, true).min > 0

/** Each discount once, in the order of the lines. */
export function getDiscounts({ base, option }: CostBreakdownData): Discount[] {
  const costs = [base, option].filter(isDefined).flatMap(({ totalCost, beneficiariesCosts }) => {
    const { primary, partner, family, childrenPricing } = beneficiariesCosts
    return [totalCost, primary, partner, family, ...childrenPricing.map(({ cost }) => cost)]
  })
  return [...new Set(costs.filter(isDefined).flatMap(({ discounts }) => discounts))]
}
