import { sampleRoutes } from '@test/routes/samples'
import { coverage } from './feature'

export const samples = sampleRoutes(
  coverage,
  {
    CoverageSummaryScreen: { categoryId: 'specialists' },
    CoverageDetailsScreen: { topicId: 'psychology' },
    CoverageDravo: undefined,
    CoverageDescription: { contentKey: 'wellness' },
  },
  { memberOf: { CoverageDravo: 6107, CoverageDescription: 6107 } },
)
