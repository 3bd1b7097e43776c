// What one person costs a month under a company's contract, in cents.
import type { BeneficiaryType } from '@/api-sdk/fr/enums/contracts'
import { readPrices, type Contract, type ContractPrices } from '@/api-sdk/fr/records/contract'
import { getCompanyParticipation } from './participation'

/** What is taken off each month. */
export interface MonthlyDiscount {
  amountForPrimary?: number | null
  amountForPrimaryPriceBracket?: number | null
  amountForPartner?: number | null
  amountForChildren?: number | null
  /** The last month that has it. */
  endMonth: string
}

export type Discounts = MonthlyDiscount | null | undefined
export type UnpaidLeave = { isCovered: boolean } | null | undefined

/** A discount never makes a price negative. */
export const takeOff = (price: number, discount: number | null | undefined) =>
  Math.max(0, price - (discount ?? 0))

export const getContractPrices = (contract: Contract, isAlsaceMoselle: boolean) =>
  readPrices(
    contract.hasAlsaceMoselle && isAlsaceMoselle ? contract.alsaceMosellePriceRules : contract.priceRules,
    contract.contracteeType !== 'company',
  )

/** Whether one price covers the partner and all children together. */
export const _isIsoleFamillePricing = ({ familyPrice }: ContractPrices) => (familyPrice ?? 0) > 0

/** A family's one price is the partner's, or the first child's when there is no partner. */
export function _getChildTotalCost(
  prices: ContractPrices | null | undefined,
  childRank: number,
  discount?: number | null,
  hasPartner = false,
) {
  if (!prices) return 0
  if (_isIsoleFamillePricing(prices)) {
    return childRank > 1 || hasPartner ? 0 : takeOff(prices.familyPrice ?? 0, discount)
  }
  return childRank >= (prices.nthChildrenFree ?? Infinity) ? 0 : takeOff(prices.childPrice, discount)
}

export function _getEmployeePartnerTotalCost(
  prices: ContractPrices,
  discount?: number | null,
  childCount = 0,
) {
  if (!_isIsoleFamillePricing(prices)) return takeOff(prices.partnerPrice, discount)
  return childCount ? 0 : takeOff(prices.familyPrice ?? 0, discount)
}

export const getCompanyCost = (cost: number, rate: number) => Math.round((cost * rate) / 100)
export const getEmployeePart = (price: number, rate: number) => price - getCompanyCost(price, rate)

/** What the company pays of one person's cost. */
export function getCompanyCostFor(
  type: BeneficiaryType,
  cost: number,
  contract: Contract,
  unpaidLeave: UnpaidLeave,
) {
  const { currentCoverPartner: partner, currentCoverChildren: children } = contract
  const isShared = { primary: true, partner, children }[type]
  return isShared ? getCompanyCost(cost, getCompanyParticipation(unpaidLeave?.isCovered, contract, type)) : 0
}

interface ListPrices {
  participation: number
  primaryPrice: number
  partnerPrice: number
  childPrice: number
  familyPrice: number
  /** Whom the company's share extends to. */
  coverPartner: boolean
  coverChildren: boolean
  coverFamily: boolean
  /** Replaces `participation`. The family has the partner's. */
  participationPerBeneficiary?: Record<BeneficiaryType, number>
}

/** What the employee pays of each list price. */
export function getEmployeePartForAllPrices({ participation, ...prices }: ListPrices) {
  const { primary, partner, children } = prices.participationPerBeneficiary ?? {
    primary: participation,
    partner: participation,
    children: participation,
  }
  return {
    primaryEmployeePart: getEmployeePart(prices.primaryPrice, primary),
    partnerEmployeePart: getEmployeePart(prices.partnerPrice, prices.coverPartner ? partner : 0),
    childEmployeePart: getEmployeePart(prices.childPrice, prices.coverChildren ? children : 0),
    familyEmployeePart: getEmployeePart(prices.familyPrice, prices.coverFamily ? partner : 0),
  }
}

export function getCoveredKinds(contract: Contract, unpaidLeave: UnpaidLeave) {
  const coverPartner = !unpaidLeave?.isCovered && contract.currentCoverPartner
  const coverChildren = !unpaidLeave?.isCovered && contract.currentCoverChildren
  return { coverPartner, coverChildren, coverFamily: coverPartner || coverChildren }
}
