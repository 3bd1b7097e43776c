import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { isBirthDateMatchingSsn } from '@/api-sdk/fr/ssn'
import { getAge } from '@/foundation/dates'
import { MINIMUM_SSN_AGE } from '../../../identity/family'
import { isBirthDate } from '../../../identity/fieldChecks'

/** Why a person's birth date can't be corrected to this day. */
export function birthDateProblem(person: Pick<Beneficiary, 'birthDate' | 'ssn'>, day: string | null) {
  if (!day) return 'noBirthDate'
  if (!isBirthDate(day)) return 'invalidBirthDate'
  // They would then need a number of their own, which this page doesn't ask for.
  if (person.birthDate && getAge(person.birthDate) <= MINIMUM_SSN_AGE && getAge(day) > MINIMUM_SSN_AGE)
    return 'ageIssue'
  return isBirthDateMatchingSsn(person.ssn, day) ? undefined : 'ssnIssue'
}
