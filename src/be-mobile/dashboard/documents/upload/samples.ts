import { sampleRoutes } from '@test/routes/samples'
import { documentUploadScreens } from './feature'

export const samples = sampleRoutes(documentUploadScreens, {
  DocumentUploadPicker: { titleOverride: 'Factuur', previousPages: [] },
  DocumentUploadPreview: async (get) => ({
    titleOverride: 'Factuur',
    pages: [
      { documentUri: await get<string>('/insurance_documents/3201/public_uri'), mimeType: 'application/pdf' },
    ],
  }),
})
