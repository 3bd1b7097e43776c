import { sampleRoutes } from '@test/routes/samples'
import { coverage } from './feature'

export const samples = sampleRoutes(coverage, {
  CoverageSearchCategoryDetail: { coverageCategory: 'hospitalization', beneficiaryId: 2101 },
  CoverageItemDetails: { coverageItemId: 'psychologist' },
  AddDependentConfirmationAffiliationDelayModal: {
    affiliationDelayThresholdMonths: 3,
    affiliationDelayDurationMonths: 6,
  },
})
