// The product builder, in which health and prevoyance products are prepared with insurers for prospects.

export const PrevoyanceBuilderProductStatus = {
  Draft: 'draft',
  SentToInsurer: 'sent_to_insurer',
  AcceptedByInsurer: 'accepted_by_insurer',
  RejectedByInsurer: 'rejected_by_insurer',
  SentToProspect: 'sent_to_prospect',
  DealWon: 'deal_won',
  DealLost: 'deal_lost',
  ExportedToPlan: 'exported_to_plan',
} as const
export type PrevoyanceBuilderProductStatus =
  (typeof PrevoyanceBuilderProductStatus)[keyof typeof PrevoyanceBuilderProductStatus]

export const PrevoyanceBuilderDocumentType = {
  EmployeesList: 'employees_list',
  ExistingProduct: 'existing_product',
  InsurerResponse: 'insurer_response',
  ExportForInsurer: 'export_for_insurer',
} as const
export type PrevoyanceBuilderDocumentType =
  (typeof PrevoyanceBuilderDocumentType)[keyof typeof PrevoyanceBuilderDocumentType]

/** Whether the public scheme's benefit is part of the guarantee. */
export const PrevoyanceGuaranteeSecuAmountIncluded = {
  Brut: 'brut',
  Net: 'net',
  NotIncluded: 'not_included',
} as const
export type PrevoyanceGuaranteeSecuAmountIncluded =
  (typeof PrevoyanceGuaranteeSecuAmountIncluded)[keyof typeof PrevoyanceGuaranteeSecuAmountIncluded]

export const PrevoyanceGuaranteeCoverageLimit = {
  SeniorPension: 'senior_pension',
  FuneralsCost: 'funerals_cost',
  BrutReferenceSalary: 'brut_reference_salary',
  NetReferenceSalary: 'net_reference_salary',
  NoLimit: 'no_limit',
} as const
export type PrevoyanceGuaranteeCoverageLimit =
  (typeof PrevoyanceGuaranteeCoverageLimit)[keyof typeof PrevoyanceGuaranteeCoverageLimit]

/** How the waiting period is counted. */
export const PrevoyanceGuaranteeDeductibleType = {
  Standard: 'standard',
  Discontinuous: 'discontinuous',
  CoveredDays: 'covered_days',
  DiscontinuousOver12Months: 'discontinuous_over_12_months',
} as const
export type PrevoyanceGuaranteeDeductibleType =
  (typeof PrevoyanceGuaranteeDeductibleType)[keyof typeof PrevoyanceGuaranteeDeductibleType]

/** How a guarantee stands to the salary that the employer goes on paying. */
export const PrevoyanceGuaranteeTreatmentMaintienSalaire = {
  Complement: 'complement',
  Relay: 'relay',
  ComplementAndRelay: 'complement_and_relay',
} as const
export type PrevoyanceGuaranteeTreatmentMaintienSalaire =
  (typeof PrevoyanceGuaranteeTreatmentMaintienSalaire)[keyof typeof PrevoyanceGuaranteeTreatmentMaintienSalaire]

export const ManualPricesReason = {
  PricerAccuracy: 'pricer_accuracy',
  PastResults: 'past_results',
  OptionCostBalancing: 'option_cost_balancing',
  CadresNonCadresBalancing: 'cadres_non_cadres_balancing',
  BeneficiariesBalancing: 'beneficiaries_balancing',
  ReducedMargin: 'reduced_margin',
} as const
export type ManualPricesReason = (typeof ManualPricesReason)[keyof typeof ManualPricesReason]

export const MANUAL_PRICES_REASON_OVERRIDE = ManualPricesReason.ReducedMargin

export const BuilderProductSummaryExportStatus = {
  Queued: 'queued',
  Processing: 'processing',
  Failed: 'failed',
  Success: 'success',
} as const
export type BuilderProductSummaryExportStatus =
  (typeof BuilderProductSummaryExportStatus)[keyof typeof BuilderProductSummaryExportStatus]

export const CoverageLevel = {
  Essential: 'essential',
  Balanced: 'balanced',
  Optimal: 'optimal',
  Extra: 'extra',
} as const
export type CoverageLevel = (typeof CoverageLevel)[keyof typeof CoverageLevel]

/** The condition of care under which a health guarantee applies. */
export const GuaranteeType = {
  ForOptam: 'for_optam',
  ForNonOptam: 'for_non_optam',
  For100PctSante: 'for_100_pct_sante',
  ForNon100PctSante: 'for_non_100_pct_sante',
  ForConventionne: 'for_conventionne',
  ForNonConventionne: 'for_non_conventionne',
  ForPanierLibre: 'for_panier_libre',
  ForPanierMaitrise: 'for_panier_maitrise',
} as const
export type GuaranteeType = (typeof GuaranteeType)[keyof typeof GuaranteeType]

export const PrevoyancePeriodType = {
  Day: 'day',
  Month: 'month',
  Trimester: 'trimester',
  Year: 'year',
  OneTime: 'one_time',
} as const
export type PrevoyancePeriodType = (typeof PrevoyancePeriodType)[keyof typeof PrevoyancePeriodType]

/** What an amount is computed on: a reference salary or a tranche of it, a ceiling of the public scheme, a lump sum. */
export const PrevoyanceGuaranteeBasis = {
  Sar: 'SAR',
  SarTa: 'SAR_TA',
  SarAboveTa: 'SAR_above_TA',
  SarTb: 'SAR_TB',
  SarTc: 'SAR_TC',
  Sr: 'SR',
  SrTa: 'SR_TA',
  SrAboveTa: 'SR_above_TA',
  SrTb: 'SR_TB',
  SrTc: 'SR_TC',
  SrInvalidityRate: 'SR_invalidity_rate',
  Snr: 'SNR',
  SnrInvalidityRate: 'SNR_invalidity_rate',
  DeathLumpSumNonAccidental: 'death_lump_sum_non_accidental',
  DeathLumpSumAndIncrease: 'death_lump_sum_and_increase',
  DeathLumpSumIncAccident: 'death_lump_sum_inc_accident',
  Pmss: 'PMSS',
  Pass: 'PASS',
  PassInvalidityRate: 'PASS_invalidity_rate',
  One: 'ONE',
} as const
export type PrevoyanceGuaranteeBasis =
  (typeof PrevoyanceGuaranteeBasis)[keyof typeof PrevoyanceGuaranteeBasis]
