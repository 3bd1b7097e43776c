import { sampleRoutes } from '@test/routes/samples'
import { prevoyanceCoverage } from './feature'

export const samples = sampleRoutes(prevoyanceCoverage, {
  PrevoyanceCoverageTable: { planId: 1601 },
})
