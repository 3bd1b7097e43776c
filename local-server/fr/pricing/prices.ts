import type { BeneficiaryType } from '../../../src/api-sdk/fr/enums/contracts'
import { toBeneficiaryType } from '../../../src/api-sdk/fr/individual/contractHelpers'
import type { Contract } from '../../../src/api-sdk/fr/records/contract'
import { day } from '../../http'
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

export function ageOf(birthDate: string) {
  const today = day()
  return (
    Number(today.slice(0, 4)) - Number(birthDate.slice(0, 4)) - Number(today.slice(5) < birthDate.slice(5))
  )
}

export const coveredAmong = (household: Insured[]) => household.filter((one) => !toBeneficiary(one).isEnded)

/** Somebody who joined after the option was taken has the base alone. */
export const toPriced = (person: Insured): Priced => ({
  type: toBeneficiaryType(toBeneficiary(person).type),
  age: ageOf(person.user.birthDate ?? day()),
  optionNumber: person.enrollment.startDate
    ? null
    : (person.profile.currentPolicy?.optionContract?.optionNumber ?? null),
  covered: person,
})

/** The base price of one of `family`. Children are free from the contract's nth on. */
export function basePrice(contract: Contract, person: Priced, family: Priced[]): Price {
  const rules = contract.priceRules
  const rank = family.filter(({ type }) => type === 'children').indexOf(person) + 1
  const childPrice = rank >= (rules?.nthChildrenFree ?? Infinity) ? 0 : rules?.childPrice
  const total =
    { primary: rules?.primaryPrice, partner: rules?.partnerPrice, children: childPrice }[person.type] ?? 0
  const percent = Number(contract.currentParticipationPerBeneficiary?.[person.type] ?? 0)
  return { total, company: Math.round((total * percent) / 100) }
}

/** What the member pays each month for one more person. */
export function priceOfNewcomer(
  contract: Contract,
  household: Insured[],
  type: BeneficiaryType,
  age: number,
) {
  const newcomer = { type, age, optionNumber: null }
  const { total, company } = basePrice(contract, newcomer, [
    ...coveredAmong(household).map(toPriced),
    newcomer,
  ])
  return total - company
}
