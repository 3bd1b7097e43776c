export const GuaranteeBeneficiaryType = {
  Adult: 'adult',
  Child: 'child',
  All: 'all',
} as const
export type GuaranteeBeneficiaryType =
  (typeof GuaranteeBeneficiaryType)[keyof typeof GuaranteeBeneficiaryType]

export const GuaranteeReimbursementType = {
  Optam: 'optam',
  NonOptam: 'non_optam',
  On100PctSante: 'on_100_pct_sante',
  Non100PctSante: 'non_100_pct_sante',
  Conventionne: 'conventionne',
  NonConventionne: 'non_conventionne',
  PanierLibre: 'panier_libre',
  PanierMaitrise: 'panier_maitrise',
  All: 'all',
} as const
export type GuaranteeReimbursementType =
  (typeof GuaranteeReimbursementType)[keyof typeof GuaranteeReimbursementType]

export const GroupingForLimits = {
  Glasses: 'glasses',
  Audio: 'audio',
  DentalProsthesis: 'dental_prosthesis',
  DentalNonReimbursed: 'dental_non_reimbursed',
  PharmacyNonReimbursable: 'pharmacy_non_reimbursable',
  Contraception: 'contraception',
} as const
export type GroupingForLimits = (typeof GroupingForLimits)[keyof typeof GroupingForLimits]

export const ALTERNATIVE_MEDICINE_COVERAGE_PART = 'alternative_medicine'

export const MATERNITY_DELIVERY_LUMP_SUM_SHORT_CODE = 'MATERNITY_DELIVERY_LUMP_SUM'
export const MATERNITY_DELIVERY_LUMP_SUM_NOT_REIMBURSED_SHORT_CODE =
  'MATERNITY_DELIVERY_LUMP_SUM_NOT_REIMBURSED'
export const PHARMACY_NON_REIMBURSABLE_GUARANTEE_SHORT_CODE = 'PHARMACY_NON_REIMBURSABLE'

export const GUARANTEE_SHORT_CODES_WITH_FULL_COVERAGE: ReadonlySet<string> = new Set([
  'PHARMACY',
  'HOSPITAL_DAILY_FEE',
])

/** The periods over which a usage is counted. */
export const LIMIT_WINDOWS = {
  calendarYear: 'calendar_year',
  trailingOneYear: 'trailing_one_year',
  trailingTwoYears: 'trailing_two_years',
  trailingFourYears: 'trailing_four_years',
  calendarSemester: 'calendar_semester',
} as const
export type LimitWindow = (typeof LIMIT_WINDOWS)[keyof typeof LIMIT_WINDOWS]
