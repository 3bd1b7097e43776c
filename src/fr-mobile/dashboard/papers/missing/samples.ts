import { aCareEvent } from '@test/frClaims'
import { sampleRoutes } from '@test/routes/samples'
import { missingPapers } from './feature'

export const samples = sampleRoutes(missingPapers, {
  MissingCareDocumentsUpload: {
    careEvent: aCareEvent({ id: 9003 }),
    missingDocuments: ['health_professional_invoice'],
  },
})
