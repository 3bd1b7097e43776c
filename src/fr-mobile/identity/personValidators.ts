// Each gives the words to show at the field, and none when the value is fine. Values come without their mask.
import type { EnrollmentType } from '@/api-sdk/fr/enums/members'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { getAge, readToday, type DateValue } from '@/foundation/dates'
import { isIbanValid } from '@/foundation/iban'
import { requiredField } from '@/foundation/validation'
import type { FrT } from '../typed'
import { ageRules } from './ageRules'
import { isBirthDate, validDateValue } from './fieldChecks'
import { frSsnValidators } from './validators'

type Text = string | null | undefined
type Verdict = { error?: string }

const SIREN_LENGTH = 9
const DEFAULT_MAX_ENROLLMENT_AGE = 65

export const validateFirstName = (value: Text, t: FrT): Verdict =>
  requiredField(value) ? {} : { error: t('onboarding:validationError.firstName') }

export const validateLastName = (value: Text, t: FrT): Verdict =>
  requiredField(value) ? {} : { error: t('onboarding:validationError.lastName') }

export function validateName(firstName: Text, lastName: Text, t: FrT) {
  const fields = Object.entries({
    firstName: validateFirstName(firstName, t).error,
    lastName: validateLastName(lastName, t).error,
  })
  const wrong = fields.filter(([, error]) => error)
  return {
    hasErrors: wrong.length > 0,
    newErrors: Object.fromEntries(wrong),
    removeErrors: fields.filter(([, error]) => !error).map(([name]) => name),
  }
}

/** An account that an adult of `beneficiaries` already uses is refused. A child's never counts as used. */
export function validateIban(
  iban: string,
  beneficiaries: readonly Pick<Beneficiary, 'type' | 'firstName' | 'currentSettlementIban'>[],
  t: FrT,
): { iban?: string } {
  if (!isIbanValid(iban)) return { iban: t('onboarding:validationError.badIban') }
  const owner = beneficiaries.find((one) => one.type !== 'child' && one.currentSettlementIban?.iban === iban)
  return owner ? { iban: t('onboarding:validationError.usedIban', { name: owner.firstName }) } : {}
}

export function validateSSN(ssn: Text, maxAge: number | null | undefined, t: FrT): Verdict {
  const { message } = frSsnValidators.ssn(ssn, t)
  if (message) return { error: message }
  if (!maxAge) return {}
  if (!ageRules.freelancerAgeOldEnough(ssn, null))
    return { error: t('onboarding:validationError.ssnTooYoung') }
  if (ageRules.freelancerAgeYoungEnough(ssn, null, maxAge)) return {}
  return { error: t('onboarding:validationError.ssnTooOld', { maxAge }) }
}

export function validateNTT(ntt: Text, siren: Text, t: FrT): Verdict {
  const { message } = frSsnValidators.ntt(ntt, t)
  if (message) return { error: message }
  return siren && siren.length !== SIREN_LENGTH ? { error: t('onboarding:validationError.badNtt') } : {}
}

export interface Newcomer {
  birthDate: Text
  beneficiaryEnrollmentType: EnrollmentType | null | undefined
  primaryIsIndividual?: boolean
  beneficiarySsn?: Text
  healthPlanMaxEnrollmentAge?: number | null
  /** The first age at which a child is too old. */
  healthPlanMaxChildAge?: number | null
  onDate?: DateValue
}

export function validateBirthDate(person: Newcomer, t: FrT) {
  const { birthDate, beneficiaryEnrollmentType: type, beneficiarySsn: ssn } = person
  if (type === 'child' && validDateValue(birthDate) && birthDate > readToday())
    return t('onboarding:addBeneficiaryBirthdateScreen.error.unborn')
  if (!isBirthDate(birthDate)) return t('onboarding:addBeneficiaryBirthdateScreen.error.invalid')

  const maxChildAge = person.healthPlanMaxChildAge
  if (type === 'child' && maxChildAge && getAge(birthDate, person.onDate) >= maxChildAge)
    return t('onboarding:addBeneficiaryBirthdateScreen.error.childTooOld', { maxChildAge })
  if (type !== 'partner' || !person.primaryIsIndividual) return null

  const maxEnrollmentAge = person.healthPlanMaxEnrollmentAge || DEFAULT_MAX_ENROLLMENT_AGE
  if (!ageRules.freelancerAgeYoungEnough(ssn, birthDate, maxEnrollmentAge))
    return t('onboarding:addBeneficiaryBirthdateScreen.error.partnerTooOld', { maxEnrollmentAge })
  if (ageRules.freelancerAgeOldEnough(ssn, birthDate)) return null
  return t('onboarding:addBeneficiaryBirthdateScreen.error.partnerTooYoung')
}
