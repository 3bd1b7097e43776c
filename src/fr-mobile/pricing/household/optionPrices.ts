// List prices a month: in cents, unless they are said to be in euros.
import type { PolicyOptionSettings } from '@/api-sdk/fr/insurance/policies'
import type { ContractPrices, PriceRule } from '@/api-sdk/fr/records/contract'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { Logger } from '@/foundation/logger'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { isChild } from '../../identity/family'
import { is100Multiple } from '../../identity/frenchFormat'
import { getGivenOptionIsIsoleFamillePricing, getGivenOptionPriceRules } from '../../policy/policyOptions'

type Age = number | null | undefined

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

type PriceName = 'primaryPrice' | 'partnerPrice' | 'childPrice' | 'familyPrice'

/** In euros. `surco` is the part of the price that pays for the supplementary cover. */
const buildPrice = (price: PriceName) => (rules: readonly PriceRule[], age: Age) => {
  const rule = getPriceRule(rules, age)
  return { total: (rule?.[price] ?? 0) / 100, surco: (rule?.[`${price}Surco`] ?? 0) / 100 }
}

export const buildPrimaryPrice = buildPrice('primaryPrice')
export const buildPartnerPrice = buildPrice('partnerPrice')
export const buildChildPrice = buildPrice('childPrice')
export const buildFamilyPackPrice = buildPrice('familyPrice')

/** The taxes on the supplementary cover: 34 % for the company, 13 % for the employee. Takes euros, gives cents. */
export const getTaxesDeltaAmount = (surcoInEuros: number, payer: 'company' | 'employee') =>
  surcoInEuros * (payer === 'employee' ? 13 : 34)

function pricesByPerson(rules: readonly PriceRule[], age: Age) {
  const toCents = ({ total }: { total: number }) => Math.round(total * 100)
  return {
    primary: toCents(buildPrimaryPrice(rules, age)),
    partner: toCents(buildPartnerPrice(rules, age)),
    child: toCents(buildChildPrice(rules, age)),
  }
}

interface Quote {
  numberOfEmployees?: number
  /** The company's share, in percent. */
  participation: number
  willCoverChildren?: boolean
  willCoverPartner?: boolean
  individualAge?: Age
}

/** How a company and its employees would share the prices. Shares may hold fractions of a cent. */
export function computePrices(
  quote: Quote,
  baseRules: readonly PriceRule[],
  optionRules?: readonly PriceRule[],
) {
  const { numberOfEmployees = 0, willCoverChildren, willCoverPartner, individualAge } = quote
  const rate = quote.participation / 100
  const partnerRate = willCoverPartner ? rate : 0
  const childRate = willCoverChildren ? rate : 0
  const { primary, partner, child } = pricesByPerson(baseRules, individualAge)
  const option = optionRules && pricesByPerson(optionRules, individualAge)
  const { surco } = buildPrimaryPrice(baseRules, individualAge)
  return {
    primaryPriceTotal: primary,
    primaryPriceCompany: primary * rate,
    primaryPriceEmployee: primary * (1 - rate),
    partnerPriceTotal: partner,
    partnerPriceCompany: partner * partnerRate,
    partnerPriceEmployee: partner * (1 - partnerRate),
    childPriceTotal: child,
    childPriceCompany: child * childRate,
    childPriceEmployee: child * (1 - childRate),
    allPrimariesPrice: numberOfEmployees * primary,
    allPrimariesPricePaidByCompany: numberOfEmployees * primary * rate,
    primarySurcoPricePaidByCompany: surco ? getTaxesDeltaAmount(surco, 'company') : null,
    primarySurcoPricePaidByEmployee: surco ? getTaxesDeltaAmount(surco, 'employee') : null,
    optionPrimaryPrice: option?.primary,
    optionPartnerPrice: option?.partner,
    optionChildPrice: option?.child,
  }
}

/** Without a rank from which children are free, every child pays. */
const countPayingChildren = (children: number, nthChildrenFree: number | null | undefined) =>
  Math.min(children, Math.max(0, (nthChildrenFree ?? Infinity) - 1))

interface Freelancer {
  userAge?: Age
  partnerAge?: Age
  includeChildren?: boolean
  /** One when absent. */
  numberOfChildren?: number
}

interface FreelancerPlan {
  priceRules: readonly PriceRule[]
  nthChildrenFree?: number | null
}

/** A partner pays what a member of the same age does. */
export function computeFreelancerPrices(
  { userAge, partnerAge, includeChildren, numberOfChildren = 1 }: Freelancer,
  { priceRules, nthChildrenFree }: FreelancerPlan,
) {
  const pricesAt = (individualAge: Age) => computePrices({ participation: 0, individualAge }, priceRules)
  const { primaryPriceTotal: primary, childPriceTotal } = pricesAt(userAge)
  const partner = partnerAge ? pricesAt(partnerAge).primaryPriceTotal : null
  const child = includeChildren ? childPriceTotal : null
  const childrenTotal = child === null ? null : countPayingChildren(numberOfChildren, nthChildrenFree) * child
  return { primary, partner, child, childrenTotal, total: primary + (partner ?? 0) + (childrenTotal ?? 0) }
}

/** The same prices as members read them, false where there is nothing to show. */
export function displayFreelancerPrices(freelancer: Freelancer, plan: FreelancerPlan) {
  const { primary, partner, child, childrenTotal, total } = computeFreelancerPrices(freelancer, plan)
  const display = (cents: number | null) => (cents ?? 0) > 0 && formatCentsAmountWithCurrency(cents)
  return {
    primary: display(primary),
    partner: display(partner),
    child: display(child),
    childrenTotal: display(childrenTotal),
    total: display(total),
  }
}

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
