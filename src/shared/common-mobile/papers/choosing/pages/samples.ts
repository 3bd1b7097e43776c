import { sampleRoutes } from '@test/routes/samples'
import { documentUploadScreens } from './feature'

export const samples = sampleRoutes(documentUploadScreens, {
  DocumentUploadPicker: { titleOverride: 'Invoice', callbacks: {}, keptUris: [], previousPages: [] },
  DocumentUploadPreview: {
    titleOverride: 'Invoice',
    callbacks: {},
    keptUris: [],
    pages: [{ fileUri: 'file:///invoice.pdf', mimeType: 'application/pdf' }],
  },
})
