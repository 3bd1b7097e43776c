// List prices a month, in cents.
import type { PolicyOptionSettings } from '@/api-sdk/fr/insurance/policies'
import type { ContractPrices, PriceRule } from '@/api-sdk/fr/records/contract'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { Logger } from '@/foundation/logger'
import { isChild } from '../../identity/family'
import { is100Multiple } from '../../identity/frenchFormat'
import { getGivenOptionIsIsoleFamillePricing, getGivenOptionPriceRules } from '../../policy/policyOptions'

export type Age = number | null | undefined

/** Without an age the first rule holds. An age outside every band takes the oldest band or the youngest. */
export function getPriceRule(rules: readonly PriceRule[], age: Age) {
  if (!age || rules.length === 1) return rules[0]
  const floor = ({ minAge }: PriceRule) => minAge ?? 0
  const ceiling = ({ maxAge }: PriceRule) => maxAge ?? Infinity
  const byAge = [...rules].sort((a, b) => floor(a) - floor(b))
  const oldest = byAge.at(-1)
  return (
    rules.find((rule) => floor(rule) <= age && age <= ceiling(rule)) ??
    (oldest && age > ceiling(oldest) ? oldest : byAge[0])
  )
}

/** Without a rank from which children are free, every child pays. */
export const countPayingChildren = (children: number, nthChildrenFree: number | null | undefined) =>
  Math.min(children, Math.max(0, (nthChildrenFree ?? Infinity) - 1))

/** What an option costs by person and for some usual families; `totalAmount` is for the household itself. */
export function getOptionPrices(
  beneficiaries: readonly Pick<Beneficiary, 'type'>[] | undefined = [],
  rules: ContractPrices | null | undefined,
  isIsoleFamillePricing: boolean,
) {
  if (!rules) {
    Logger.error('Missing price rules!')
    return undefined
  }
  const { primaryPrice, partnerPrice, childPrice, nthChildrenFree } = rules
  const familyPackPrice = rules.familyPrice ?? 0
  const hasPartner = beneficiaries.some(({ type }) => type === 'partner')
  const childCount = beneficiaries.filter(isChild).length
  const relativesPrice = isIsoleFamillePricing
    ? hasPartner || childCount
      ? familyPackPrice
      : 0
    : (hasPartner ? partnerPrice : 0) + countPayingChildren(childCount, nthChildrenFree) * childPrice
  const withRelatives = (price: number) => primaryPrice + (isIsoleFamillePricing ? familyPackPrice : price)
  return {
    primaryPrice,
    partnerPrice,
    childPrice,
    familyPackPrice,
    couplePrice: withRelatives(partnerPrice),
    primaryChildPrice: withRelatives(childPrice),
    familyPrice: withRelatives(partnerPrice + childPrice),
    totalAmount: primaryPrice + relativesPrice,
    decimalDigits: [primaryPrice, partnerPrice, childPrice, familyPackPrice].every(is100Multiple) ? 0 : 2,
    nthChildrenFree,
  }
}

/** What one of a plan's options costs the whole household. */
export const getHouseholdOptionPrice = (
  beneficiaries: readonly Pick<Beneficiary, 'type'>[] | undefined,
  settings: PolicyOptionSettings,
  optionNumber: number,
) =>
  getOptionPrices(
    beneficiaries,
    getGivenOptionPriceRules(settings, optionNumber),
    getGivenOptionIsIsoleFamillePricing(settings, optionNumber),
  )?.totalAmount
