import { getBirthInfoFromSsn } from '@/api-sdk/fr/ssn'
import { validDateValue } from './fieldChecks'

type Ssn = string | null | undefined
type BirthDate = Date | string | null | undefined

const FREELANCER_MINIMUM_AGE = 18
const EMPLOYEE_MINIMUM_AGE = 16
/** The post office's establishments share this number, and their check digits don't add up. */
const LA_POSTE_SIREN = '356000000'

function birthYearOf(ssn: Ssn, birthDate: BirthDate) {
  if (birthDate instanceof Date) return birthDate.getFullYear()
  return validDateValue(birthDate) ? Number(birthDate.slice(0, 4)) : getBirthInfoFromSsn(ssn).year
}

/** The age that is reached during this year, as contracts count it. The exact one is in foundation/dates. */
export function getAge(ssn: Ssn, birthDate?: BirthDate) {
  const year = birthYearOf(ssn, birthDate)
  return year ? new Date().getUTCFullYear() - year : null
}

export function isLuhnValid(digits: string) {
  if (!/^\d+$/.test(digits)) return false
  const sum = [...digits].reduce((total, digit, index) => {
    const value = Number(digit) * (index % 2 === digits.length % 2 ? 2 : 1)
    return total + (value > 9 ? value - 9 : value)
  }, 0)
  return sum % 10 === 0
}

const isAtLeast = (minimum: number) => (ssn: Ssn, birthDate: BirthDate) =>
  (getAge(ssn, birthDate) ?? minimum) >= minimum

/** An age that can't be told passes every rule. */
export const ageRules = {
  /** Null means that there is no number to ask for. */
  sirenOrSiret(value?: string | null) {
    if (value === null) return true
    if (!value || ![9, 14].includes(value.length)) return false
    return isLuhnValid(value) || value.startsWith(LA_POSTE_SIREN)
  },
  validFreelancerAge: (age: number | null, maxAge: number) =>
    age === null || (age >= FREELANCER_MINIMUM_AGE && age <= maxAge),
  freelancerAgeOldEnough: isAtLeast(FREELANCER_MINIMUM_AGE),
  freelancerAgeYoungEnough: (ssn: Ssn, birthDate: BirthDate, maxAge?: number | null) =>
    !maxAge || (getAge(ssn, birthDate) ?? maxAge) <= maxAge,
  employeeAgeOldEnough: isAtLeast(EMPLOYEE_MINIMUM_AGE),
}
