export const Gender = {
  Female: 'female',
  Male: 'male',
} as const
export type Gender = (typeof Gender)[keyof typeof Gender]

/** What one member of a policy hides from another, or forbids them. */
export const BeneficiaryPrivacySettingType = {
  HidesInsuranceData: 'hides_insurance_data',
  ForbidsAccessToInsuranceData: 'forbids_access_to_insurance_data',
  ForbidsChildrenIbanEdition: 'forbids_children_iban_edition',
  ForbidsAddressEdition: 'forbids_address_edition',
} as const
export type BeneficiaryPrivacySettingType =
  (typeof BeneficiaryPrivacySettingType)[keyof typeof BeneficiaryPrivacySettingType]
