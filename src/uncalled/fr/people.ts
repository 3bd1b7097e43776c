/*
 * Small rules about the people on a policy, shared by screens: the face that stands for a person,
 * the wording for a family, and the limits on age. They work on the few fields they need and keep
 * no state.
 */
import { INDIVIDUAL_SEGMENTS } from '@/api-sdk/fr/enums/contracts'
import type { Beneficiary, InsuranceProfile } from '@/api-sdk/fr/records/insuranceProfile'
import { getAge } from '@/foundation/dates'
import { isChild } from '@/fr-mobile/identity/family'
import type { IdentityTextKey } from '@/fr-mobile/identity/feature'
import { validateBirthDate, type Newcomer } from '@/fr-mobile/identity/personValidators'
import { useT } from '@/fr-mobile/typed'

// A number's first digit. 3, 4, 7 and 8 are given while a registration is under way.
const SEXES: Record<string, 'M' | 'F'> = { 1: 'M', 2: 'F', 3: 'M', 4: 'F', 7: 'M', 8: 'F' }

const FACES = { M: { adult: '👨', child: '👦' }, F: { adult: '👩', child: '👧' } }

/**
 * Without a number or a birth date there is nothing to go by, so the cat is drawn. An empty ssn
 * falls back to ntt.
 */
export function getBeneficiaryEmoji(
  beneficiary?: Pick<Beneficiary, 'ssn' | 'ntt' | 'birthDate' | 'guessGender'> | null,
) {
  const number = beneficiary?.ssn || beneficiary?.ntt
  if (!number || !beneficiary.birthDate) return '😺'
  // guessGender wins over the digit, which is read only when it is null or undefined.
  const sex = beneficiary.guessGender ?? SEXES[number.charAt(0)]
  const faces = sex && FACES[sex]
  const age = getAge(beneficiary.birthDate)
  // A sex that can't be told gives the baby's face too, whatever the age.
  if (!faces || age < 5) return '👶'
  // 17 is the first adult age; 5 to 16 is a child.
  return age > 16 ? faces.adult : faces.child
}

/** "vous et vos enfants" */
export function getFamilyWordingString(
  beneficiaries: Pick<Beneficiary, 'type'>[],
  t: (key: IdentityTextKey) => string,
) {
  const hasPartner = beneficiaries.some(({ type }) => type === 'partner')
  if (beneficiaries.some(isChild)) return t(`frShared:beneficiaries.${hasPartner ? 'family' : 'children'}`)
  return t(`frShared:beneficiaries.${hasPartner ? 'partner' : 'single'}`)
}

export const isActivePartner = (profile: Pick<InsuranceProfile, 'currentEnrollmentType'>) =>
  profile.currentEnrollmentType === 'partner'

const MAX_AGE_FOR_INDIVIDUALS = 75

/** Whoever joins by themselves, and not by a company, can be too old. */
export const maxAgeForSegment = (segment?: string | null) =>
  Object.values<unknown>(INDIVIDUAL_SEGMENTS).includes(segment) ? MAX_AGE_FOR_INDIVIDUALS : undefined

/**
 * Calls a hook, so it must itself be called while rendering.
 */
export const useValidateBirthDate = (person: Newcomer) => validateBirthDate(person, useT())
