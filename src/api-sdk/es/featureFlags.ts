export const FeatureFlag = {
  DownloadEmployees: 'downloadEmployees',
  SearchDoctors: 'searchDoctors',
  SearchDoctorsV2: 'searchDoctorsV2',
  SearchDoctorsPreFilters: 'searchDoctorsPreFilters',
  CanEditAdmin: 'canEditAdmin',
  HealthyBenefitsAdmin: 'healthyBenefitsAdmin',
  HealthyBenefitsSubscription: 'healthyBenefitsSubscription',
  HealthAmendmentInProposalBuilder: 'healthAmendmentInProposalBuilder',
  LearningBenefitV0: 'learningBenefitV0',
  HealthyBenefitManualActivation: 'healthyBenefitManualActivation',
} as const
export type FeatureFlag = (typeof FeatureFlag)[keyof typeof FeatureFlag]
