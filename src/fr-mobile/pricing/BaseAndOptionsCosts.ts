/*
 * Turns the server's simulated prices into a cost per person and a total for the family.
 * `useBaseAndOptionCostsQuery` passes `buildBaseAndOptionsCosts` as the query's `select`; it pairs
 * each person's base with their entries in the options and hands the list to
 * `BaseAndOptionsCosts`. The class sums that list once, on construction, and its methods then pick
 * from it by beneficiary type.
 */
import type { CallerOptions } from '@/api-sdk/core'
import type { BeneficiaryType, DiscountOrigin } from '@/api-sdk/fr/enums/contracts'
import { useSimulateHealthCostsQuery, type Simulation } from '@/api-sdk/fr/insurance/healthPricing'
import type {
  BeneficiaryCostEntries,
  BeneficiaryEntryCost,
  SimulatedHealthCosts,
} from '@/api-sdk/fr/records/costs'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { formatDate, type DateValue } from '@/foundation/dates'
import { isDefined } from '@/foundation/isDefined'
import { CostConstants, CostSum, type Cost } from './Cost'
import { CostFactory } from './CostFactory'
import { discountsOn } from './discounts'
import { getPricingDate } from './pricingDate'

/**
 * `options` holds this person's price in each option, active or not, so adding them up doesn't
 * give `totalCost`: with a base of 5000 cents, an active option of 1000 and another of 2000, the
 * total is 6000.
 */
export interface BeneficiaryBaseAndOptionsCosts {
  beneficiaryType: BeneficiaryType
  base: Cost
  options: Cost[]
  activeOption?: Cost
  /** The base and the active option. */
  totalCost: Cost
}

/** What each person of a family costs: the holder, the partner, then the children. */
export class BaseAndOptionsCosts {
  readonly beneficiaries: BeneficiaryBaseAndOptionsCosts[]
  readonly totalCost: Cost
  /** An employer's contract, as against an individual one. */
  readonly isCompany: boolean

  constructor(beneficiaries: BeneficiaryBaseAndOptionsCosts[], isCompany: boolean) {
    this.beneficiaries = beneficiaries
    this.isCompany = isCompany
    // An empty list gives the fixed zero cost. A family that mixes costs with and without an
    // employer's share throws here, in `Cost.sum`.
    this.totalCost =
      CostSum.sumManyOrUndefined(beneficiaries.map(({ totalCost }) => totalCost)) ??
      CostConstants.ZERO_FIXED_COST
  }

  beneficiaryCosts(type: BeneficiaryType) {
    return this.beneficiaries.filter(({ beneficiaryType }) => beneficiaryType === type)
  }

  primaryTotalCost() {
    return this.beneficiaryCosts('primary')[0]?.totalCost
  }

  partnerTotalCost() {
    return this.beneficiaryCosts('partner')[0]?.totalCost
  }

  childrenTotalCost() {
    return this.childrenPricedAs('children')
  }

  adultChildrenTotalCost() {
    return this.childrenPricedAs('adult_children')
  }

  primaryOption() {
    return this.beneficiaryCosts('primary')[0]?.activeOption
  }

  primaryDiscounts(onDate: DateValue) {
    return this.beneficiaryDiscounts(onDate, 'primary')
  }

  primaryHasDiscount(onDate: DateValue, origin?: DiscountOrigin) {
    return this.beneficiaryDiscounts(onDate, 'primary', origin).length > 0
  }

  /** The discounts on the base that hold on that day. */
  beneficiaryDiscounts(onDate: DateValue, type: BeneficiaryType, origin?: DiscountOrigin) {
    // A type that nobody has gives an empty list, and for `children` only the first child's base
    // is read.
    const day = formatDate(onDate, 'yyyy-mm-dd')
    return discountsOn(this.beneficiaryCosts(type)[0]?.base.discounts ?? [], day).filter(
      (discount) => !origin || discount.origin === origin,
    )
  }

  /**
   * Children of both pricings share one beneficiary type, so the split rests on the `pricingType`
   * of their total. `Cost.sum` takes it from the base, or from the option if only the option is a
   * range. When no child matches, the result is undefined, not zero.
   */
  private childrenPricedAs(pricingType: string) {
    const costs = this.beneficiaryCosts('children').map(({ totalCost }) => totalCost)
    return CostSum.sumManyOrUndefined(costs.filter(({ extraInfo }) => extraInfo.pricingType === pricingType))
  }
}

/**
 * The regime is read from the primary's base entry and then sets the base prices of the partner
 * and the children too. Without regime prices in the answer, the ordinary base stays.
 */
export function buildBaseAndOptionsCosts({ kind, base, alsaceMoselle, options }: SimulatedHealthCosts) {
  function person(
    beneficiaryType: BeneficiaryType,
    entry: BeneficiaryEntryCost,
    entryIn: (option: BeneficiaryCostEntries) => BeneficiaryEntryCost | null | undefined,
  ): BeneficiaryBaseAndOptionsCosts {
    // Options without an entry for this person drop out, so positions here may differ from those
    // in the server's list.
    const entries = options.map(entryIn).filter(isDefined)
    const baseCost = CostFactory.buildCost(entry)
    // At most one option counts, the first marked active. Without one, `sum` returns the base cost
    // itself.
    const activeOption = CostFactory.buildCostOrUndefined(entries.find((one) => one.isActiveOnPolicy))
    return {
      beneficiaryType,
      base: baseCost,
      options: entries.map(CostFactory.buildCost),
      activeOption,
      totalCost: baseCost.sum(activeOption),
    }
  }

  // The local regime changes the base prices only.
  const { primary, partner, children } =
    (base.primary.beneficiaryPrimaryIsAlsaceMoselle && alsaceMoselle) || base
  // Children who aren't enrolled yet have no `enrollmentId` to tell them apart, so the age must
  // match as well. Two of the same age both get the option's first such entry.
  const beneficiaries = [
    person('primary', primary, (option) => option.primary),
    ...(partner ? [person('partner', partner, (option) => option.partner)] : []),
    ...children.map((child) =>
      person('children', child, (option) =>
        option.children.find(
          (one) => one.enrollmentId === child.enrollmentId && one.beneficiaryAge === child.beneficiaryAge,
        ),
      ),
    ),
  ]
  return new BaseAndOptionsCosts(beneficiaries, kind === 'company')
}

/** The costs are built for each reader, since the cache holds JSON. An answer that breaks their rules fails the query. */
export const useBaseAndOptionCostsQuery = (
  simulation: Simulation,
  options?: Omit<CallerOptions<SimulatedHealthCosts>, 'select'>,
) => useSimulateHealthCostsQuery(simulation, { ...options, select: buildBaseAndOptionsCosts })

/** What everybody on a policy costs, on the day whose prices count. Whoever joins after that day may be among them. */
export const usePolicyCostsQuery = (
  policy: Policy | null | undefined,
  onDate = getPricingDate(policy ?? undefined),
) =>
  useBaseAndOptionCostsQuery({
    costsSource: { policyId: policy?.id },
    beneficiaries: [],
    includeBeneficiaries: true,
    onDate,
  })
