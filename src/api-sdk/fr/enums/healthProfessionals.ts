/** What a practitioner may charge above the public scheme's rate. */
export const HEALTH_PROFESSIONAL_SECTORS = {
  sector_1: 'sector_1',
  sector_1_with_depassement: 'sector_1_with_depassement',
  sector_2: 'sector_2',
  sector_2_with_optam: 'sector_2_with_optam',
  sector_2_without_optam: 'sector_2_without_optam',
  sector_3: 'sector_3',
} as const
export type Sector = (typeof HEALTH_PROFESSIONAL_SECTORS)[keyof typeof HEALTH_PROFESSIONAL_SECTORS]

export const HEALTH_PROFESSIONAL_REIMBURSEMENT_LEVELS = {
  good: 'good',
  fair: 'fair',
  poor: 'poor',
  unkwnown: 'unknown',
} as const
export type ReimbursementLevel =
  (typeof HEALTH_PROFESSIONAL_REIMBURSEMENT_LEVELS)[keyof typeof HEALTH_PROFESSIONAL_REIMBURSEMENT_LEVELS]

/** Each sector's key in a coverage's `doctorReimbursementLevels`. */
export const HEALTH_PROFESSIONAL_SECTORS_BACKEND: Record<Sector, string> = {
  sector_1: 'sector1',
  sector_1_with_depassement: 'sector1WithDepassement',
  sector_2: 'sector2',
  sector_2_with_optam: 'sector2WithOptam',
  sector_2_without_optam: 'sector2WithoutOptam',
  sector_3: 'sector3',
}

export const HEALTH_PROFESSIONAL_REIMBURSEMENT_SECTOR_COVERAGE_DEFAULTS: Record<
  Sector,
  Exclude<ReimbursementLevel, 'unknown'>
> = {
  sector_1: 'good',
  sector_1_with_depassement: 'fair',
  sector_2: 'fair',
  sector_2_with_optam: 'fair',
  sector_2_without_optam: 'poor',
  sector_3: 'poor',
}

export const HEALTH_PROFESSIONAL_REIMBURSEMENT_SYMBOLS: Record<Sector, string> = {
  sector_1: '€',
  sector_1_with_depassement: '€€',
  sector_2: '€€',
  sector_2_with_optam: '€€',
  sector_2_without_optam: '€€€',
  sector_3: '€€€',
}

export const HEALTH_PROFESSIONAL_REIMBURSEMENT_LEVEL_COLORS = {
  good: 'positive700',
  fair: 'warning700',
  poor: 'negative700',
  unknown: 'grey700',
} as const

// The member's place in the coordinated care pathway, for a cost estimate.
export const PARCOURS_DE_SOINS = 'parcours_de_soins'
export const HORS_PARCOURS_DE_SOINS = 'hors_parcours_de_soins'
export const PARCOURS_DE_SOINS_OTHER_DOCTOR = 'parcours_de_soins_other_doctor'
export const PARCOURS_DE_SOINS_NOT_REQUIRED = 'parcours_de_soins_not_required'
export const PARCOURS_DE_SOINS_NOT_REQUIRED_AGE = 'parcours_de_soins_not_required_age'
export type Parcours =
  | typeof PARCOURS_DE_SOINS
  | typeof HORS_PARCOURS_DE_SOINS
  | typeof PARCOURS_DE_SOINS_OTHER_DOCTOR
  | typeof PARCOURS_DE_SOINS_NOT_REQUIRED
  | typeof PARCOURS_DE_SOINS_NOT_REQUIRED_AGE

export const KIVO_MAP_MARKER_TYPES = { home: 'HOME', company: 'COMPANY' } as const

export const EXECUTANT_SPECIALITY_PHARMACY_ID = 'a544a4d0-d4cb-49a6-ac43-d353d239bc5b'
export const EXECUTANT_SPECIALITY_OPTICIAN_ID = '5dfde1d3-6622-4f6e-80a5-4fbbfc6bd3b8'
export const EXECUTANT_SPECIALITY_LAB_ID = '95a70151-353d-4267-822b-68dd3897b89a'
export const EXECUTANT_SPECIALITY_COVID_19_LAB_ID = '4bdb0662-8d7e-4be3-9b76-4a478f0708db'
export const EXECUTANT_SPECIALITY_DENTIST_IDS = [
  '8d16e138-fc92-4dd7-bd20-8049db565e44',
  '6d30f337-d945-4034-a090-9149c9ff4a09',
]

/** The specialities that may be seen without a referral. */
export const HEALTH_SPECIALISTS_PROFESSIONS_NO_PDS = [
  'sp-ophtalmo',
  'sp-gyneco',
  'sp-sage-femme',
  'sp-psychologue',
  ...EXECUTANT_SPECIALITY_DENTIST_IDS,
]
/** Those that may be seen without one from 16 to 24 years of age. */
export const CARE_ESTIMATOR_PSY_PROFESSIONS = ['sp-psychiatre']
