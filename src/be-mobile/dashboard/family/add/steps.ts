import type { BeContractInfo, FlexbenStatus } from '@/api-sdk/be/records/contract'
import type { BeDependent } from '@/api-sdk/be/records/family'
import type { LinkedDependent } from '@/api-sdk/be/records/linking'
import type { Sex } from '@/shared/common-mobile/family/adding/feature'
import { getAge, hasEnded, hasStarted } from '@/foundation/dates'
import { birthDateProblem, type BirthDateRule } from '@/shared/common-mobile/family/ages'
import type { Slot } from '../flexben/entries'
import { asPerson, isSamePerson } from '../people'

export interface Answers {
  type: 'partner' | 'child'
  /** Set when the person is meant for a cover of the flexible-benefits plan. */
  slot?: Slot
  hasSelectedCoverageUpgrade?: boolean
  sex?: Sex
  firstName?: string
  lastName?: string
  birthDate?: string
  /** Set for somebody whom the insurer knows already. */
  userId?: number
}

export function afterType({ sex, slot }: Answers, contract?: BeContractInfo) {
  if (sex) return 'AddDependentName'
  return !slot && contract?.dependentCoverageModule ? 'AddDependentOptions' : 'AddDependentGender'
}

/** Once the person is known, by their birth date or as one of the matches. */
export const afterPerson = ({ slot }: Answers) =>
  slot ? 'DependentCoverageLinkingOverview' : 'AddDependentConfirmation'

export const afterAdding = ({ type, user }: BeDependent) =>
  type === 'partner' && !user.email ? 'DependentInvite' : 'Profile'

export function birthDateRule({ type, slot }: Answers): BirthDateRule {
  if (type === 'partner') return 'MoreThan18'
  if (!slot) return 'NoValidation'
  return slot.category === 'child' ? 'LessThan25' : 'MoreThan25'
}

/**
 * The known people whom the member may mean. Each is listed once, as what they join now: a former policy knew them
 * otherwise. They aren't asked for their birth date, so somebody of another age is nobody whom the member can mean.
 */
export function matchesOf(answers: Answers, known: readonly BeDependent[], memberId?: number): BeDependent[] {
  const { type, firstName, sex } = answers
  return known
    .filter(({ user }) => user.id !== memberId && user.firstName === firstName && user.gender === sex)
    .filter(({ user: { birthDate } }) => !birthDate || !birthDateProblem(birthDate, birthDateRule(answers)))
    .filter((one, at, matches) => matches.findIndex(({ user }) => user.id === one.user.id) === at)
    .map((one) => ({ ...one, type }))
}

/** Somebody may have been passed over among the matches, or typed in other letters: their birth date still tells. */
export function asKnown(person: LinkedDependent, known: readonly BeDependent[]): LinkedDependent {
  const match = known.map(asPerson).find((one) => isSamePerson(one, person))
  return match ? { ...match, type: person.type } : person
}

/** While a flexible-benefits plan has room, the contract's prices and shares aren't what the member pays. */
export const showsShares = (flexben: FlexbenStatus | null | undefined) =>
  !flexben || (!flexben.remainingAdults && !flexben.remainingChildren)

/** The contract may give the newcomer a day of their own, but nobody is covered before the family is. */
export function firstDayOfNewcomer(
  newcomerStart: string | null | undefined,
  familyStart: string | null,
  today: string,
) {
  const wanted = newcomerStart || today
  return familyStart && !hasStarted(familyStart, wanted) ? familyStart : wanted
}

export const isBabyBornBefore = (firstDay: string, birthDate: string | undefined) =>
  !!birthDate && hasEnded(birthDate, firstDay) && getAge(birthDate) < 1

/** The module that the new person gets, and the prices that go with it. Only the first further one is offered. */
export function offerFor({ hasSelectedCoverageUpgrade }: Answers, contract: BeContractInfo) {
  const upgrade = hasSelectedCoverageUpgrade ? contract.additionalCoverageModules[0] : undefined
  return {
    upgrade,
    coverages: (upgrade ?? contract.dependentCoverageModule)?.coverages ?? [],
    pricing: upgrade
      ? { ...contract, partnerPrice: upgrade.partnerPrice, childPrice: upgrade.childPrice }
      : contract,
  }
}
