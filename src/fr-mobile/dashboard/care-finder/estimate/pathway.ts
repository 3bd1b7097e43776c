import type { CareEstimatorConfiguration } from '@/api-sdk/fr/careEstimator'
import {
  CARE_ESTIMATOR_PSY_PROFESSIONS,
  HEALTH_SPECIALISTS_PROFESSIONS_NO_PDS,
  HORS_PARCOURS_DE_SOINS,
  PARCOURS_DE_SOINS,
  PARCOURS_DE_SOINS_NOT_REQUIRED,
  PARCOURS_DE_SOINS_NOT_REQUIRED_AGE,
  PARCOURS_DE_SOINS_OTHER_DOCTOR,
} from '@/api-sdk/fr/enums/healthProfessionals'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { getAge } from '@/foundation/dates'

type Patient = Pick<Beneficiary, 'birthDate'>
type SpecialityId = string | undefined

/** The answers to "were you referred?". */
export const REFERRALS = [
  { parcours: PARCOURS_DE_SOINS, text: 'first', emoji: '🤗' },
  { parcours: PARCOURS_DE_SOINS_OTHER_DOCTOR, text: 'second', emoji: '🤔' },
  { parcours: HORS_PARCOURS_DE_SOINS, text: 'third', emoji: '😫' },
] as const

export const ageOf = (patient?: Patient) => (patient?.birthDate ? getAge(patient.birthDate) : null)

function isParcoursDeSoinsNotRequiredForAge(specialityId: SpecialityId, patient?: Patient) {
  const age = ageOf(patient)
  return age !== null && age < (CARE_ESTIMATOR_PSY_PROFESSIONS.includes(specialityId ?? '') ? 25 : 16)
}

const isParcoursDeSoinNotRequired = (specialityId: SpecialityId) =>
  HEALTH_SPECIALISTS_PROFESSIONS_NO_PDS.includes(specialityId ?? '')

/** Why this visit needs no referral. Nothing when the member must be asked. */
export function exemptionOf(specialityId: SpecialityId, patient?: Patient) {
  if (isParcoursDeSoinsNotRequiredForAge(specialityId, patient)) return PARCOURS_DE_SOINS_NOT_REQUIRED_AGE
  return isParcoursDeSoinNotRequired(specialityId) ? PARCOURS_DE_SOINS_NOT_REQUIRED : undefined
}

/** Asks only what can't be worked out. */
export function getNextEstimatorScreen(specialityId: SpecialityId, beneficiaries: Patient[]) {
  const only = beneficiaries.length === 1 ? beneficiaries[0] : undefined
  const parcours = exemptionOf(specialityId, only)
  const beneficiaryAge = ageOf(only)
  return parcours
    ? ({ name: 'Estimation', params: { parcours, beneficiaryAge } } as const)
    : ({ name: 'EstimatorParcoursSoins', params: { selectBeneficiaries: !only, beneficiaryAge } } as const)
}

/** The speciality's figures. Nothing while there are none. */
export const isCareEstimationAllowed = (
  specialityId: SpecialityId,
  { data }: { data?: Record<string, CareEstimatorConfiguration> },
) => data?.[specialityId ?? '']
