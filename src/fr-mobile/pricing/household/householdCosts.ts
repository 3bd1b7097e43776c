// What each person costs a month under either kind of contract, in cents.
// A price that can't be told is null, and so is every sum that would be too low without it.
import { POLICY_STATUS } from '@/api-sdk/fr/enums/policies'
import type { Contract, PriceRule } from '@/api-sdk/fr/records/contract'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { getAge } from '@/foundation/dates'
import { getPolicyStatus } from '../../policy/policyRules'
import { getPricingDate } from '../pricingDate'
import { getRankedHousehold, type CoveredPerson } from './employeeCosts'
import { getPriceRule } from './optionPrices'
import { _getChildTotalCost, _getEmployeePartnerTotalCost, getContractPrices, takeOff } from './personPrices'

/**
 * A plain number of cents, not the `Cost` class of the pricing folder. Null is a price that isn't
 * known, 0 one that is free, and the two must not be mixed up.
 */
export type Cost = number | null
export type BirthDate = string | null | undefined

/**
 * One null makes the whole sum null, whatever follows: 3000, null and 1500 give null. No costs at
 * all give 0.
 */
export const add = (...costs: Cost[]) =>
  costs.reduce((sum, cost) => (sum === null || cost === null ? null : sum + cost), 0)

/**
 * Null and 0 are handed back as they are, so an unknown price doesn't turn into a number.
 */
export const takeOffKnown = (cost: Cost, discount: number | null | undefined) =>
  cost && takeOff(cost, discount)

/** In portability nobody pays. */
export const isInPortability = (policy: Policy) => getPolicyStatus(policy) === POLICY_STATUS.activeWithAni

/** A partner pays what a member of the same age does. */
export function _getIndividualPartnerTotalCost(
  individualPriceRules: readonly PriceRule[],
  birthDate: BirthDate,
  onDate: string,
): Cost {
  // Without a birth date no age band can be chosen. `getPriceRule` would take the first rule for a
  // missing age, which would pass off a guess as the partner's price.
  if (!birthDate) return null
  return getPriceRule(individualPriceRules, getAge(birthDate, onDate))?.primaryPrice ?? null
}

export function _getPartnerTotalCost(
  policy: Policy,
  contract: Contract,
  birthDate: BirthDate,
  individualPriceRules: readonly PriceRule[] = [],
  discount?: number | null,
): Cost {
  // Comes before the prices are looked up, so the answer is 0 even when the contract has none.
  if (isInPortability(policy)) return 0
  const prices = getContractPrices(contract, policy.primaryIsOnAlsaceMoselleRegime)
  if (!prices) return null
  // Under a company's contract the partner's age plays no part, and the discount is handed on
  // instead of being taken off below.
  if (contract.contracteeType === 'company') {
    return _getEmployeePartnerTotalCost(prices, discount, policy.nChildren)
  }
  const onDate = getPricingDate({ startDate: contract.startDate, endDate: null })
  // With `||`, a partner price of 0 counts as not given and leads to the price by age, as null
  // does.
  const price = prices.partnerPrice || _getIndividualPartnerTotalCost(individualPriceRules, birthDate, onDate)
  return takeOffKnown(price, discount)
}

/** What each person on an individual contract costs before discounts. */
export function getFreelancerBeneficiariesCostWithTotal(
  policy: Policy,
  beneficiaries: readonly CoveredPerson[],
  contract: Contract,
  individualPriceRules?: readonly PriceRule[],
) {
  const prices = getContractPrices(contract, false)
  const priced = getRankedHousehold(beneficiaries).map(({ person, childRank }) => {
    // Functions, so that just the price for the person's own type is worked out.
    const costs: Record<CoveredPerson['type'], () => Cost> = {
      primary: () => prices?.primaryPrice ?? null,
      partner: () => _getPartnerTotalCost(policy, contract, person.birthDate, individualPriceRules),
      child: () => _getChildTotalCost(prices, childRank),
    }
    return { person, cost: costs[person.type]() }
  })
  // Without a type everybody is summed. An unknown partner price makes `partnerCost` and
  // `totalCost` null, while `primaryCost` still stands. Without a partner `partnerCost` is 0.
  const sumOf = (type?: CoveredPerson['type']) =>
    add(...priced.filter(({ person }) => !type || person.type === type).map(({ cost }) => cost))
  return {
    beneficiaries: priced.map(({ person: { id, ssn, firstName }, cost }) => ({ id, ssn, firstName, cost })),
    totalCost: sumOf(),
    primaryCost: sumOf('primary'),
    partnerCost: sumOf('partner'),
    totalChildrenCost: sumOf('child'),
  }
}
