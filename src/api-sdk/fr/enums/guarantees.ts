export const GuaranteeBeneficiaryType = {
  Adult: 'adult',
  Child: 'child',
  All: 'all',
} as const
export type GuaranteeBeneficiaryType =
  (typeof GuaranteeBeneficiaryType)[keyof typeof GuaranteeBeneficiaryType]

export const GuaranteeReimbursementType = {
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

export const PHARMACY_NON_REIMBURSABLE_GUARANTEE_SHORT_CODE = 'PHARMACY_NON_REIMBURSABLE'

export const GUARANTEE_SHORT_CODES_WITH_FULL_COVERAGE: ReadonlySet<string> = new Set([
  'PHARMACY',
  'HOSPITAL_DAILY_FEE',
])
