import { sampleRoutes } from '@test/routes/samples'
import { documentUploadScreens } from './feature'

export const samples = sampleRoutes(documentUploadScreens, {
  DocumentUploadPicker: { titleOverride: 'Invoice', previousPages: [] },
  DocumentUploadPreview: {
    titleOverride: 'Invoice',
    pages: [{ fileUri: 'file:///invoice.pdf', mimeType: 'application/pdf' }],
  },
})
