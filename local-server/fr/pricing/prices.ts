import type { BeneficiaryType } from '../../../src/api-sdk/fr/enums/contracts'
import { toBeneficiaryType } from '../../../src/api-sdk/fr/individual/contractHelpers'
import type { Contract } from '../../../src/api-sdk/fr/records/contract'
import type { Policy } from '../../../src/api-sdk/fr/records/policy'
import { day } from '../../http'
import { optionInForce } from '../heldOption'
import { toBeneficiary, type Insured } from '../members'

/** Somebody to price: covered already, or only thought of. */
export interface Priced {
  type: BeneficiaryType
  age: number
  /** 1 for the first option above the base. */
  optionNumber: number | null
  covered?: Insured
}

/** In cents a month. */
export interface Price {
  total: number
  company: number
}

export const OLDEST_CHILD_AGE = 24

/** What each person pays for an option, the first option first. */
export const OPTION_PRICES: readonly Record<BeneficiaryType, number>[] = [
  { primary: 900, partner: 900, children: 450 },
  { primary: 1700, partner: 1700, children: 850 },
]

/** What an adult pays alone, each price up to an age. */
const OWN_PRICES = [
  { maxAge: 29, price: 5900 },
  { maxAge: 49, price: 7900 },
  { maxAge: Infinity, price: 11900 },
]

export function ageOf(birthDate: string, today = day()) {
  return (
    Number(today.slice(0, 4)) - Number(birthDate.slice(0, 4)) - Number(today.slice(5) < birthDate.slice(5))
  )
}

export const coveredAmong = (household: Insured[]) => household.filter((one) => !toBeneficiary(one).isEnded)

/** A policy's option covers everybody on it, whenever they joined. */
export const optionNumberOf = (policy: Policy | null | undefined, onDate?: string) =>
  (policy && optionInForce(policy, onDate)?.optionNumber) ?? null

export const toPriced = (person: Insured): Priced => ({
  type: toBeneficiaryType(toBeneficiary(person).type),
  age: ageOf(person.user.birthDate ?? day()),
  optionNumber: optionNumberOf(person.profile.currentPolicy),
  covered: person,
})

/** From the contract's nth child on, children are free: in the base and in an option. */
function isFree({ priceRules }: Contract, person: Priced, family: Priced[]) {
  const rank = family.filter(({ type }) => type === 'children').indexOf(person) + 1
  return rank >= (priceRules?.nthChildrenFree ?? Infinity)
}

/** What an option adds for one of `family`. The company pays nothing of it. */
export function optionPrice(
  optionNumber: number,
  contract: Contract,
  person: Priced,
  family: Priced[],
): Price {
  const price = OPTION_PRICES[optionNumber - 1]?.[person.type] ?? 0
  return { total: isFree(contract, person, family) ? 0 : price, company: 0 }
}

/** The base price of one of `family`. */
export function basePrice(contract: Contract, person: Priced, family: Priced[]): Price {
  const { primaryPrice = 0, partnerPrice, childPrice } = contract.priceRules ?? {}
  if (contract.contracteeType === 'individual' && person.type !== 'children')
    return { total: OWN_PRICES.find(({ maxAge }) => person.age <= maxAge)?.price ?? 0, company: 0 }
  const price = { primary: primaryPrice, partner: partnerPrice ?? 0, children: childPrice ?? 0 }[person.type]
  const total = isFree(contract, person, family) ? 0 : price
  const percent = Number(contract.currentParticipationPerBeneficiary?.[person.type] ?? 0)
  return { total, company: Math.round((total * percent) / 100) }
}

/** What the member pays each month for one more person: in all, and for the policy's option. */
export function priceOfNewcomer(
  contract: Contract,
  household: Insured[],
  type: BeneficiaryType,
  age: number,
) {
  const optionNumber = optionNumberOf(household[0]?.profile.currentPolicy)
  const newcomer = { type, age, optionNumber }
  const family = [...coveredAmong(household).map(toPriced), newcomer]
  const base = basePrice(contract, newcomer, family)
  const option = optionPrice(optionNumber ?? 0, contract, newcomer, family)
  return { total: base.total - base.company + option.total, option: option.total }
}
