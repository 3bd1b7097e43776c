import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { addMonths, addYears, createDate, formatDate, getAge, parseDate } from '@/foundation/dates'
import { formatString, SSN_FORMAT } from './masks'

/** From this age on, a person has a social-security number and may have an account of their own. */
export const MINIMUM_SSN_AGE = 16

export const isChild = ({ type }: Pick<Beneficiary, 'type'>) => type === 'child'

export const isUnderAgeOf = ({ birthDate }: Pick<Beneficiary, 'birthDate'>, years: number) =>
  !!birthDate && getAge(birthDate) < years

export const isNewborn = (beneficiary: Pick<Beneficiary, 'birthDate'>) => isUnderAgeOf(beneficiary, 1)

export const getNonEndedNorCancelledBeneficiaries = <
  Person extends Partial<Pick<Beneficiary, 'isEnded' | 'isCancelled'>>,
>(
  beneficiaries: readonly Person[],
) => beneficiaries.filter(({ isEnded, isCancelled }) => !isEnded && !isCancelled)

export type Relative = Pick<Beneficiary, 'type' | 'birthDate'> &
  Partial<Pick<Beneficiary, 'isEnded' | 'isCancelled'>>

/** Children under 3 who are still covered. */
export const getBabies = <Person extends Relative>(relatives: readonly Person[]) =>
  getNonEndedNorCancelledBeneficiaries(relatives).filter((one) => isChild(one) && isUnderAgeOf(one, 3))

export function isEligibleToBeneficiaryAccount({ type, birthDate, isEnded }: Partial<Beneficiary>) {
  const isOldEnough = !!birthDate && getAge(birthDate) >= MINIMUM_SSN_AGE
  return !isEnded && (type === 'partner' || (type === 'child' && isOldEnough))
}

/** From then on, people sign for themselves, and nobody is covered under a parent's number. */
export const ADULT_AGE = 18

type Numbered = Pick<Beneficiary, 'type' | 'birthDate' | 'ssn' | 'ntt' | 'referentSsns'>

export const isCoveredUnderParent = (person: Numbered) =>
  isChild(person) && isUnderAgeOf(person, ADULT_AGE) && !person.ssn && !person.ntt

/** No parent had a number when the child was added, it couldn't be stored for them, or they are on another card. */
export const isUnattached = (person: Numbered) =>
  isCoveredUnderParent(person) && person.referentSsns.length === 0

const MONTHS_TO_GET_A_NUMBER = 3

/** The birthday on which a parent's number stops counting for a child, once it is near. */
export function getOwnNumberDue(person: Numbered, today: string) {
  if (!person.birthDate || !isCoveredUnderParent(person)) return undefined
  const birthday = addYears(parseDate(person.birthDate), ADULT_AGE)
  return birthday <= addMonths(parseDate(today), MONTHS_TO_GET_A_NUMBER)
    ? formatDate(birthday, 'yyyy-mm-dd')
    : undefined
}

/**
 * The number that a person is covered under, as it is shown. Only a child without one is covered under a parent's. On the
 * card, `holdersSsn` stands for a parent who isn't noted: a pharmacy needs some number.
 */
export function getEffectiveNumber(person: Numbered, holdersSsn?: string | null) {
  const { ssn, ntt, referentSsns } = person
  if (ssn) {
    const kind = isTemporarySsn(ssn) ? 'ntt' : 'ssn'
    return { kind, number: formatString(ssn, SSN_FORMAT) } as const
  }
  if (ntt) return { kind: 'ntt', number: ntt } as const
  const parents = isCoveredUnderParent(person) && (referentSsns[0] || holdersSsn)
  return parents ? ({ kind: 'referentSsn', number: formatString(parents, SSN_FORMAT) } as const) : undefined
}

/** No statement reaches us, as from an 18th birthday on, when a parent's number stops counting. */
export const lacksNumber = (person: Numbered) => !getEffectiveNumber(person) && !isUnattached(person)

/** Such a social-security number is given while a registration is under way, and stands in for the lasting one. */
export const isTemporarySsn = (ssn?: string | null) => /^[3478]/.test(ssn ?? '')

const ofType = <Person extends Pick<Beneficiary, 'type'>>(
  beneficiaries: readonly Person[],
  type: Beneficiary['type'],
) => beneficiaries.filter((beneficiary) => beneficiary.type === type)

/** The policy holder, the partner, then the children in the order in which they were added. */
export function getSortedBeneficiariesByCreationDate<
  Person extends Pick<Beneficiary, 'type'> & { createdAt?: string },
>(beneficiaries: readonly Person[]) {
  const now = Date.now()
  const addedAt = ({ createdAt }: Person) => createDate(createdAt || now).getTime()
  return [
    ...ofType(beneficiaries, 'primary'),
    ...ofType(beneficiaries, 'partner'),
    ...ofType(beneficiaries, 'child').sort((a, b) => addedAt(a) - addedAt(b)),
  ]
}

/** Whose account gets a child's reimbursements. */
export function getSettlementIbanOwnerForChildBeneficiary(child: Beneficiary, beneficiaries: Beneficiary[]) {
  const account = child.currentSettlementIban
  if (!account) return ofType(beneficiaries, 'primary')[0]
  const parents = [...ofType(beneficiaries, 'primary'), ...ofType(beneficiaries, 'partner')]
  const owners = parents.filter((parent) => parent.currentSettlementIban?.iban === account.iban)
  // A former partner may have shared it.
  return owners.find(({ isEnded }) => !isEnded) ?? owners[0] ?? child
}
