export const FeatureFlag = {
  Whitelisted: 'whitelisted',
  ClinicIncidentBanner: 'clinicIncidentBanner',
  MeditationAndBreathingExercises: 'meditationAndBreathingExercises',
  MutualityForOptics: 'mutualityForOptics',
  ComputeResetLimits: 'computeResetLimits',
  QuoteRequest: 'quoteRequest',
  AllowEditMutuality: 'allowEditMutuality',
  HideCareCaseTab: 'hideCareCaseTab',
  BeneficiaryPrivacySetting: 'beneficiaryPrivacySetting',
  UnblockHospitalization: 'unblockHospitalization',
  ReimbursementRequestCommentFromUser: 'reimbursementRequestCommentFromUser',
  HealthServicesExperiment1: 'healthServicesExperiment1',
  HealthServicesExperiment1HealthTabDefaulted: 'healthServicesExperiment1HealthTabDefaulted',
  HealthServicesExperiment2: 'healthServicesExperiment2',
  HealthServicesExperiment2Cohort1: 'healthServicesExperiment2Cohort1',
  HealthServicesExperiment2Cohort2: 'healthServicesExperiment2Cohort2',
} as const
export type FeatureFlag = (typeof FeatureFlag)[keyof typeof FeatureFlag]
