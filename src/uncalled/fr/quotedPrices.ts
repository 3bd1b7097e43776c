// List prices a month, as in a quote: in cents, unless they are said to be in euros.
import type { PriceRule } from '@/api-sdk/fr/records/contract'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { countPayingChildren, getPriceRule, type Age } from '@/fr-mobile/pricing/household/optionPrices'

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
