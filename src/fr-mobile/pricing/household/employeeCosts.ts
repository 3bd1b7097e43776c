// What a household costs a month under a company's contract, in cents.
import type { EnrollmentType } from '@/api-sdk/fr/enums/members'
import { toBeneficiaryType } from '@/api-sdk/fr/individual/contractHelpers'
import type { PolicyOptionSettings } from '@/api-sdk/fr/insurance/policies'
import type { Contract, ContractPrices } from '@/api-sdk/fr/records/contract'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { isDefined } from '@/foundation/isDefined'
import { getSortedBeneficiariesByCreationDate, isChild } from '../../identity/family'
import { holderOf } from '../../policy/enrollment'
import {
  getPolicyOptionContractIsIsoleFamillePricing,
  getPolicyOptionContractPriceRules,
} from '../../policy/policyOptions'
import {
  _getChildTotalCost,
  _getEmployeePartnerTotalCost,
  getCompanyCostFor,
  getContractPrices,
  takeOff,
  type Discounts,
  type UnpaidLeave,
} from './personPrices'

export type OptionSettings = PolicyOptionSettings | null | undefined

export type CoveredPerson = Pick<
  Beneficiary,
  'id' | 'type' | 'firstName' | 'ssn' | 'birthDate' | 'isEnded' | 'isOnAlsaceMoselleRegime'
> & { createdAt?: string }

export interface CostTotals {
  /** The base, after its discount. */
  cost: number
  /** What the subscribed option adds. The company pays nothing of it. */
  optionCost: number
  /**
   * The company's share of `cost`. Together with `individualCost` it gives `cost` to the cent.
   */
  companyCost: number
  individualCost: number
  individualCostWithOptions: number
}

export interface BeneficiaryCost extends CostTotals {
  id: number
  name: string | null
  type: EnrollmentType
}

/**
 * The two discounts of the primary are added up and taken off at once: 6200 - (1000 + 500) = 4700.
 * Without discounts the list price stays. Types other than partner and child are priced as the
 * primary.
 */
function getBaseCost(
  type: EnrollmentType,
  prices: ContractPrices,
  childRank: number,
  discounts: Discounts,
  hasPartner: boolean,
) {
  if (type === 'partner') return _getEmployeePartnerTotalCost(prices, discounts?.amountForPartner, childRank)
  if (type === 'child') return _getChildTotalCost(prices, childRank, discounts?.amountForChildren, hasPartner)
  const { amountForPrimary, amountForPrimaryPriceBracket } = discounts ?? {}
  return takeOff(prices.primaryPrice, (amountForPrimary ?? 0) + (amountForPrimaryPriceBracket ?? 0))
}

/** Null when the settings don't tell the option's prices. */
export function getOptionCost(
  type: EnrollmentType,
  settings: OptionSettings,
  childRank: number,
  hasPartner: boolean,
) {
  const prices = getPolicyOptionContractPriceRules(settings)
  if (!prices) return null
  // The discount is 0 because those of the contract are for the base and don't lower the option.
  if (type === 'child') return _getChildTotalCost(prices, childRank, 0, hasPartner)
  if (type !== 'partner') return prices.primaryPrice
  if (!getPolicyOptionContractIsIsoleFamillePricing(settings)) return prices.partnerPrice
  // Under family pricing the partner bears the whole family price in place of `partnerPrice`, and
  // a missing one counts as 0. With a rank above 0 nothing is charged here.
  return childRank ? 0 : (prices.familyPrice ?? 0)
}

/** Nothing for somebody whose cover has ended. The first child has the rank 1. */
export function getEmployeeBeneficiaryCost(
  { id, firstName, type, isEnded, isOnAlsaceMoselleRegime }: CoveredPerson,
  contract: Contract,
  optionSettings: OptionSettings,
  childRank = 0,
  discounts?: Discounts,
  hasPartner = false,
  unpaidLeave?: UnpaidLeave,
  primaryIsOnAlsaceMoselle = false,
): BeneficiaryCost | undefined {
  // The regime of the primary decides for the whole household. A person's own flag counts for the
  // primary alone, so one on a partner or child changes nothing.
  const isAlsaceMoselle = primaryIsOnAlsaceMoselle || (type === 'primary' && !!isOnAlsaceMoselleRegime)
  const prices = getContractPrices(contract, isAlsaceMoselle)
  // Undefined also stands for a contract without usable prices. Callers must leave such a person
  // out and not count 0.
  if (isEnded || !prices) return undefined

  const cost = getBaseCost(type, prices, childRank, discounts, hasPartner)
  // No settings, no subscribed option and an option whose prices aren't told all end as 0 here, so
  // this 0 doesn't prove that the option is free.
  const optionCost =
    (optionSettings?.hasOption && getOptionCost(type, optionSettings, childRank, hasPartner)) || 0
  // The share is worked out on the discounted base, before the option is added. The member's part
  // is what is left, not a second percentage, so that rounding can't lose or add a cent: 3501 -
  // 2101 = 1400.
  const companyCost = getCompanyCostFor(toBeneficiaryType(type), cost, contract, unpaidLeave)
  const individualCost = cost - companyCost
  const individualCostWithOptions = individualCost + optionCost
  return {
    id,
    name: firstName,
    type,
    cost,
    optionCost,
    companyCost,
    individualCost,
    individualCostWithOptions,
  }
}

/** Those who are covered, in order. The rank counts the children: 0 for adults, 1 for the first child. */
export function getRankedHousehold(beneficiaries: readonly CoveredPerson[]) {
  // The count grows while `map` walks the sorted list, so the sorting and the filter must come
  // first: an ended child left in would push the others up a rank. Primary, child, child gives 0,
  // 1, 2. An adult gets the count reached so far, which is 0 as long as adults sort before
  // children.
  let childCount = 0
  return getSortedBeneficiariesByCreationDate(beneficiaries)
    .filter(({ isEnded }) => !isEnded)
    .map((person) => {
      if (isChild(person)) childCount += 1
      return { person, childRank: childCount }
    })
}

/** What each person costs, and all of them together. */
export function getBeneficiaryCostRowDataWithDiscounts(
  beneficiaries: readonly CoveredPerson[] = [],
  contract?: Contract | null,
  discounts?: Discounts,
  optionSettings?: OptionSettings,
  unpaidLeave?: UnpaidLeave,
) {
  // Looked up in the full list, before ended covers are dropped, since the primary's regime is
  // needed to price the others.
  const primary = holderOf(beneficiaries)
  const household = getRankedHousehold(beneficiaries)
  // Must be known before the first person is priced, because a child's price depends on it. A
  // partner whose cover has ended doesn't count.
  const hasPartner = household.some(({ person }) => person.type === 'partner')
  const costOf = ({ person, childRank }: (typeof household)[number]) =>
    contract &&
    getEmployeeBeneficiaryCost(
      person,
      contract,
      optionSettings,
      childRank,
      discounts,
      hasPartner,
      unpaidLeave,
      primary?.isOnAlsaceMoselleRegime,
    )
  // Whoever can't be priced drops out here. Totals of 0 can therefore also mean that nobody had a
  // price.
  const perBeneficiary = household.map(costOf).filter(isDefined)
  const sum = (part: keyof CostTotals) => perBeneficiary.reduce((cents, person) => cents + person[part], 0)
  const totals: CostTotals = {
    cost: sum('cost'),
    optionCost: sum('optionCost'),
    companyCost: sum('companyCost'),
    individualCost: sum('individualCost'),
    individualCostWithOptions: sum('individualCostWithOptions'),
  }
  return { totals, perBeneficiary }
}
