export const CompanyOnboardingStatus = {
  Completed: 'completed',
  HasActiveMindContract: 'has_active_mind_contract',
  MissingSignatureCallback: 'missing_signature_callback',
} as const
export type CompanyOnboardingStatus = (typeof CompanyOnboardingStatus)[keyof typeof CompanyOnboardingStatus]

export const ProfessionalCategory = {
  Cadres: 'cadres',
  NonCadres: 'non_cadres',
} as const
export type ProfessionalCategory = (typeof ProfessionalCategory)[keyof typeof ProfessionalCategory]

export const AdminedEntityType = {
  Account: 'account',
} as const
export type AdminedEntityType = (typeof AdminedEntityType)[keyof typeof AdminedEntityType]

export const EmployeeType = {
  Insured: 'insured',
  Exempted: 'exempted',
  Invited: 'invited',
} as const
export type EmployeeType = (typeof EmployeeType)[keyof typeof EmployeeType]

/** Why an employee can't be moved to a destination. */
export const TransferDisabledReason = {
  SameCompanyAndSamePopulation: 'same_company_and_same_population',
  LastAdmin: 'last_admin',
} as const
export type TransferDisabledReason = (typeof TransferDisabledReason)[keyof typeof TransferDisabledReason]
