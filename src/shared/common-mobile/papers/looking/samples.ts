import { sampleRoutes } from '@test/routes/samples'
import { documentPreview } from './feature'

export const samples = sampleRoutes(documentPreview, {
  DocumentPreview: { fileUri: 'file:///invoice.pdf', documentType: 'application/pdf', title: 'Facture' },
})
