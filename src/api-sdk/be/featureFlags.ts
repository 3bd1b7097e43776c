import { forCurrentUser, orElse, query, url, type GlobalFeatureFlag, type Id } from '../core'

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

/** The server says yes or no to each flag; this lists those that are on. */
export const useFeaturesQuery = forCurrentUser(
  query((userId: Id) => ({
    key: ['useFeaturesQuery', { userId }],
    get: url<Record<string, unknown>>`/users/${userId}/features`,
    // Every screen reads this list: a broken one switches the flags off rather than break them all.
    shape: orElse({ '*': 'unknown' }, {}),
    pick: (flags): GlobalFeatureFlag[] =>
      Object.keys(flags).flatMap((name) => (flags[name] === true ? { name } : [])),
    pickedShape: [{ name: 'string' }],
  })),
)
