import { sampleRoutes } from '@test/routes/samples'
import { authorisations } from './feature'

export const samples = sampleRoutes(authorisations, {
  AuthorizationCoverageNotStarted: { coverageStartDate: '2040-03-01' },
})
