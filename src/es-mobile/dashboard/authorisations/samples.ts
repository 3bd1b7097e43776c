import { sampleRoutes } from '@test/routes/samples'
import { authorisations } from './feature'

const pages = [{ fileUri: 'file:///receta.pdf', fileName: 'receta.pdf', mimeType: 'application/pdf' }]

export const samples = sampleRoutes(authorisations, {
  AuthorizationPrescriptionPreview: { pages },
  AuthorizationMedicalReportPreview: { pages },
  AuthorizationCoverageNotStarted: { coverageStartDate: '2040-03-01' },
})
