export const ContractType = {
  Health: 'health',
  PolicyOption: 'policy_option',
  PolicyDirectBilling: 'policy_direct_billing',
  PolicyUnpaidLeave: 'policy_unpaid_leave',
  Prevoyance: 'prevoyance',
} as const
export type ContractType = (typeof ContractType)[keyof typeof ContractType]

export const ContracteeType = {
  Company: 'company',
  Individual: 'individual',
} as const
export type ContracteeType = (typeof ContracteeType)[keyof typeof ContracteeType]

/** Of the contract with a former insurer. */
export const LegacyContractType = {
  Health: 'health',
  Prevoyance: 'prevoyance',
} as const
export type LegacyContractType = (typeof LegacyContractType)[keyof typeof LegacyContractType]

/** Whom a price is for. A person on a policy has an `EnrollmentType`. */
export const BeneficiaryType = {
  Primary: 'primary',
  Partner: 'partner',
  Children: 'children',
} as const
export type BeneficiaryType = (typeof BeneficiaryType)[keyof typeof BeneficiaryType]

export const DiscountOrigin = {
  Proactive: 'proactive',
  Escalation: 'escalation',
  Other: 'other',
} as const
export type DiscountOrigin = (typeof DiscountOrigin)[keyof typeof DiscountOrigin]

export const DiscountType = {
  FreeMonth: 'free_month',
  Monthly: 'monthly',
} as const
export type DiscountType = (typeof DiscountType)[keyof typeof DiscountType]

export const PlanSegment = {
  IndividualEvin: 'individual_evin',
  IndividualFreelancer: 'individual_freelancer',
  IndividualPrivate: 'individual_private',
  CollectiveRetiree: 'collective_retiree',
} as const
export type PlanSegment = (typeof PlanSegment)[keyof typeof PlanSegment]

export const INDIVIDUAL_SEGMENTS = {
  privatelyInsured: 'privately_insured',
  freelancer: 'freelancer',
} as const
export type IndividualSegment = (typeof INDIVIDUAL_SEGMENTS)[keyof typeof INDIVIDUAL_SEGMENTS]

export const INDIVIDUAL_EVIN_CONFIG = { segment: PlanSegment.IndividualEvin }
export const INDIVIDUAL_FREELANCER_CONFIG = { segment: PlanSegment.IndividualFreelancer }
export const INDIVIDUAL_PRIVATE_CONFIG = { segment: PlanSegment.IndividualPrivate }
export const COLLECTIVE_RETIREE_CONFIG = { segment: PlanSegment.CollectiveRetiree }

export const PriceStructureCategory = {
  PerBeneficiary: 'per_beneficiary',
  PrimaryFamily: 'primary_family',
} as const
export type PriceStructureCategory = (typeof PriceStructureCategory)[keyof typeof PriceStructureCategory]

/** Why an individual contract ends. */
export const CONTRACT_TERMINATION_TYPE = {
  individual_covered_by_company: 'individual_covered_by_company',
  individual_covered_by_partner: 'individual_covered_by_partner',
  kivo_too_expensive: 'kivo_too_expensive',
  unable_to_pay_anymore: 'unable_to_pay_anymore',
  wants_better_coverage: 'wants_better_coverage',
  individual_ended_activity: 'individual_ended_activity',
  individual_left_country: 'individual_left_country',
  disappointed_by_service: 'disappointed_by_service',
  individual_renewal_campaign_increased_prices: 'individual_renewal_campaign_increased_prices',
  other: 'other',
  fraud_confirmed: 'fraud_confirmed',
} as const
export type ContractTerminationType =
  (typeof CONTRACT_TERMINATION_TYPE)[keyof typeof CONTRACT_TERMINATION_TYPE]
