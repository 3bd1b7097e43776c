import { datetimeFromString, getAge } from '@/foundation/dates'
import type { TextValues } from '@/foundation/texts'
import { requiredField } from '@/foundation/validation'
import type { OnboardingTextKey } from './feature'

export const MINIMUM_AGE = 16
export const MAXIMUM_AGE = 120

type Value = string | null | undefined
type Lookup = (key: OnboardingTextKey, values?: TextValues) => string
type Validator = (value: Value, t: Lookup) => { error?: string }

const required =
  (message: OnboardingTextKey): Validator =>
  (value, t) =>
    requiredField(value) ? {} : { error: t(message) }

export const validateFirstName = required('onboardingFeature:validationError.firstName')
export const validateLastName = required('onboardingFeature:validationError.lastName')
export const validateStreet = required('onboardingFeature:validationError.street')
export const validatePostalCode = required('onboardingFeature:validationError.postalCode')
export const validateCity = required('onboardingFeature:validationError.city')
export const validateProvince = required('onboardingFeature:validationError.province')

export const validateBirthdate: Validator = (value, t) => {
  const errors = 'onboardingFeature:employeeOnboardingBirthdateScreen.error'
  // The reader would take a year alone for its first day.
  const birth = value && /^\d{4}-\d\d-\d\d/.test(value) ? datetimeFromString(value).getTime() : NaN
  if (Number.isNaN(birth)) return { error: t(`${errors}.invalid`) }
  if (birth > Date.now()) return { error: t(`${errors}.birthdateInFuture`) }

  const age = getAge(birth)
  if (age < MINIMUM_AGE) return { error: t(`${errors}.employeeTooYoung`, { minAge: MINIMUM_AGE }) }
  if (age > MAXIMUM_AGE) return { error: t(`${errors}.employeeTooOld`, { maxAge: MAXIMUM_AGE }) }
  return {}
}

/** `removeErrors` lists the fields that passed. */
export function validateName(firstName: Value, lastName: Value, t: Lookup) {
  const results = { firstName: validateFirstName(firstName, t), lastName: validateLastName(lastName, t) }
  const newErrors: { firstName?: string; lastName?: string } = {}
  const removeErrors: (keyof typeof results)[] = []
  for (const name of ['firstName', 'lastName'] as const) {
    const { error } = results[name]
    if (error) newErrors[name] = error
    else removeErrors.push(name)
  }
  return { hasErrors: Object.keys(newErrors).length > 0, newErrors, removeErrors }
}
