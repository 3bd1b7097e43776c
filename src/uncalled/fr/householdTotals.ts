// What a household costs a month in all, in cents. A sum that would be too low without an unknown price is null.
import type { BeneficiaryType } from '@/api-sdk/fr/enums/contracts'
import type { Contract, Plan, PriceRule } from '@/api-sdk/fr/records/contract'
import type { Policy } from '@/api-sdk/fr/records/policy'
import {
  getBeneficiaryCostRowDataWithDiscounts,
  type CoveredPerson,
  type OptionSettings,
} from '@/fr-mobile/pricing/household/employeeCosts'
import {
  add,
  getFreelancerBeneficiariesCostWithTotal,
  isInPortability,
  takeOffKnown,
  type Cost,
} from '@/fr-mobile/pricing/household/householdCosts'
import { getCompanyParticipation } from '@/fr-mobile/pricing/household/participation'
import {
  getContractPrices,
  getCoveredKinds,
  getEmployeePartForAllPrices,
  type Discounts,
  type UnpaidLeave,
} from '@/fr-mobile/pricing/household/personPrices'

/** What the employee pays, together and of each list price. */
export function getEmployeeBeneficiariesCost(
  beneficiaries: readonly CoveredPerson[] | undefined,
  isAlsaceMoselle: boolean,
  plan: Plan | undefined,
  contract: Contract | undefined,
  discounts?: Discounts,
  optionSettings?: OptionSettings,
  unpaidLeave?: UnpaidLeave,
) {
  // Undefined without a contract, and also when the contract has no price rules. The caller then
  // gets no summary at all.
  const prices = contract && getContractPrices(contract, isAlsaceMoselle)
  if (!beneficiaries || !plan || !prices) return undefined
  // The leave goes into the rate of each kind of person, so the parts of the list prices follow it
  // just as the totals do.
  const rateOf = (type: BeneficiaryType) => getCompanyParticipation(unpaidLeave?.isCovered, contract, type)
  const participationPerBeneficiary = {
    primary: rateOf('primary'),
    partner: rateOf('partner'),
    children: rateOf('children'),
  }
  // Discounts and options enter only here. The totals can therefore differ from the sum of the
  // parts below, which are shares of the undiscounted list prices.
  const { totals } = getBeneficiaryCostRowDataWithDiscounts(
    beneficiaries,
    contract,
    discounts,
    optionSettings,
    unpaidLeave,
  )
  // The parts don't depend on who is in the household: a partner's part is given even when there
  // is no partner. The totals come from the actual people.
  return {
    ...getEmployeePartForAllPrices({
      ...prices,
      ...getCoveredKinds(contract, unpaidLeave),
      familyPrice: prices.familyPrice ?? 0,
      participation: participationPerBeneficiary.primary,
      participationPerBeneficiary,
    }),
    totalEmployeePart: totals.individualCost,
    totalOptionCost: totals.optionCost,
    isIsoleFamillePricing: plan.isIsoleFamillePricing,
  }
}

/** The children's discount comes off once, however many they are. */
export function getFreelancerBeneficiariesCostWithDiscounts(
  policy: Policy,
  beneficiaries: readonly CoveredPerson[],
  contract: Contract,
  individualPriceRules?: readonly PriceRule[],
  discounts?: Discounts,
) {
  // Prices come first and discounts after, person by person, so somebody who isn't there stays at
  // 0 whatever discount is given.
  const costs = getFreelancerBeneficiariesCostWithTotal(policy, beneficiaries, contract, individualPriceRules)
  const primaryCost = takeOffKnown(costs.primaryCost, discounts?.amountForPrimary)
  const partnerCost = takeOffKnown(costs.partnerCost, discounts?.amountForPartner)
  const totalChildrenCost = takeOffKnown(costs.totalChildrenCost, discounts?.amountForChildren)
  // Added up again from the reduced parts. One unknown part makes the whole sum null, while the
  // known parts keep their amounts.
  return {
    totalCost: add(primaryCost, partnerCost, totalChildrenCost),
    primaryCost,
    partnerCost,
    totalChildrenCost,
  }
}

interface HouseholdTotals {
  /** Null under an individual contract. */
  companyCost: Cost
  /**
   * Null when somebody's price is unknown, for instance that of a partner priced by age whose
   * birth date is missing.
   */
  individualCost: Cost
  /**
   * A plain number, 0 when no option counts.
   */
  optionCost: number
}

/**
 * Three cases, asked in order: portability, an individual contract, a company's contract. The
 * price rules by age matter only to the second, the option settings and the unpaid leave only to
 * the third.
 */
export function getTotalCostsForUserAndCompany(
  beneficiaries: readonly CoveredPerson[],
  contract: Contract,
  policy: Policy,
  individualPriceRules?: readonly PriceRule[],
  discounts?: Discounts,
  optionSettings?: OptionSettings,
  unpaidLeave?: UnpaidLeave,
): HouseholdTotals {
  // Comes before the contract's type is looked at, so under an individual contract too the
  // company's cost is 0 here and not null.
  if (isInPortability(policy)) return { companyCost: 0, individualCost: 0, optionCost: 0 }
  if (contract.contracteeType === 'individual') {
    const { totalCost } = getFreelancerBeneficiariesCostWithDiscounts(
      policy,
      beneficiaries,
      contract,
      individualPriceRules,
      discounts,
    )
    // Null says that no company shares the cost, where 0 would say that one pays nothing. Options
    // aren't counted under these contracts.
    return { companyCost: null, individualCost: totalCost, optionCost: 0 }
  }
  // The same calculation as in getEmployeeBeneficiariesCost, so for equal inputs both report the
  // same employee total.
  const { totals } = getBeneficiaryCostRowDataWithDiscounts(
    beneficiaries,
    contract,
    discounts,
    optionSettings,
    unpaidLeave,
  )
  const { companyCost, individualCost, optionCost } = totals
  return { companyCost, individualCost, optionCost }
}
