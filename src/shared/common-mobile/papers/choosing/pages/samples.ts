import { sampleRoutes } from '@test/routes/samples'
import { documentUploadScreens } from './feature'

export const samples = sampleRoutes(documentUploadScreens, {
  DocumentUploadPicker: { titleOverride: 'Invoice', callbacks: {}, previousPages: [] },
  DocumentUploadPreview: {
    titleOverride: 'Invoice',
    callbacks: {},
    pages: [{ fileUri: 'file:///invoice.pdf', mimeType: 'application/pdf' }],
  },
})
