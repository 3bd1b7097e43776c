import type {
  BeneficiaryCostEntries,
  BeneficiaryEntryCost,
  SimulatedHealthCosts,
} from '@/api-sdk/fr/records/costs'
import { isDefined } from '@/foundation/isDefined'
import type { Payers } from '../../../policy/payers'
import { CostSum, type Cost } from '../../../pricing/Cost'
import { CostFactory } from '../../../pricing/CostFactory'

/** "addBeneficiary" sets the person who is being added apart from those who are covered already. */
export type DisplayMode = 'default' | 'addBeneficiary'

export interface ChildrenPricingGroup {
  /** In years. Both ages are included. */
  minAgeIncluded: number
  maxAgeIncluded: number
  cost: Cost
}

export interface BeneficiariesCosts {
  /** Absent from an option that only others have. */
  primary?: Cost
  partner?: Cost
  childrenPricing: ChildrenPricingGroup[]
  /** What all of them pay together, where a family has one price. */
  family?: Cost
}

export interface CostBillingDetails {
  payers: Payers
  source: 'base' | 'option'
  withBeneficiaries: boolean
}

export interface CostBreakdownDetails {
  totalCost: Cost
  beneficiariesCosts: BeneficiariesCosts
  newBeneficiaryCost?: Cost
  billingDetails?: CostBillingDetails
}

export interface CostBreakdownData {
  base: CostBreakdownDetails
  option?: CostBreakdownDetails
}

type CostOf = (entry: BeneficiaryEntryCost) => Cost

/** The youngest children first. */
function groupChildrenByRange(children: BeneficiaryEntryCost[], costOf: CostOf) {
  const sorted = children
    .map((child): ChildrenPricingGroup => {
      const { minAgeIncluded, maxAgeIncluded } = child.pricingRule.extraInfo
      return {
        minAgeIncluded: minAgeIncluded ?? 0,
        maxAgeIncluded: maxAgeIncluded ?? 0,
        cost: costOf(child),
      }
    })
    .sort((a, b) => a.minAgeIncluded - b.minAgeIncluded)
  if (sorted.slice(1).some(({ cost }) => cost.isRangeCostType()))
    throw new Error('Invalid child cost, should be a FixedCost')

  const groups = new Map<string, ChildrenPricingGroup>()
  for (const child of sorted) {
    const range = `${child.minAgeIncluded}-${child.maxAgeIncluded}`
    const group = groups.get(range)
    groups.set(range, group ? { ...group, cost: group.cost.sum(child.cost) } : child)
  }
  return [...groups.values()]
}

function getBeneficiariesCosts(
  { primary, partner, children }: BeneficiaryCostEntries,
  displayMode: DisplayMode,
  costOf: CostOf,
) {
  const relatives = [partner, ...children].filter(isDefined)
  const isAdding = displayMode === 'addBeneficiary'
  const newcomers = isAdding ? relatives.filter(({ enrollmentId }) => !enrollmentId) : []
  const isCovered = (entry: BeneficiaryEntryCost) => !newcomers.includes(entry)

  const costs = {
    primary: primary ? costOf(primary) : undefined,
    partner: partner && isCovered(partner) ? costOf(partner) : undefined,
    childrenPricing: groupChildrenByRange(children.filter(isCovered), costOf),
  }
  const everybody = [costs.primary, costs.partner, ...costs.childrenPricing.map(({ cost }) => cost)]
  const hasFamilyPrice = (isAdding ? newcomers : relatives).some(
    ({ pricingRule }) => pricingRule.pricingType === 'family',
  )
  return {
    beneficiariesCosts: { ...costs, family: hasFamilyPrice ? CostSum.sumMany(everybody) : undefined },
    newBeneficiaryCost: newcomers[0] && costOf(newcomers[0]),
  }
}

/**
 * What each person costs, in the base and in the active option, and who pays it under a company's contract. It throws
 * when the prices don’t add up.
 */
export function simulatedCostsToCostBreakdown(
  { base, alsaceMoselle, activeOption }: SimulatedHealthCosts,
  displayMode: DisplayMode,
  payers?: Payers,
): CostBreakdownData {
  const { currency } = base.primary.pricingRule.price
  const toPay = (cost: Cost) => (payers?.isShared === false ? cost.withoutParticipation() : cost)
  const tab = (source: CostBillingDetails['source'], prices: BeneficiaryCostEntries) => ({
    ...getBeneficiariesCosts(prices, displayMode, (entry) => toPay(CostFactory.buildCost(entry))),
    totalCost: toPay(CostFactory.createCostFromTotalCost(currency, prices.total)),
    billingDetails: payers && {
      payers,
      source,
      withBeneficiaries: Boolean(prices.partner || prices.children.length),
    },
  })
  const hasLocalRegime = displayMode === 'default' && base.primary.beneficiaryPrimaryIsAlsaceMoselle
  return {
    base: tab('base', (hasLocalRegime && alsaceMoselle) || base),
    option: activeOption ? tab('option', activeOption) : undefined,
  }
}
