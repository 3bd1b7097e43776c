import { first, sampleRoutes } from '@test/routes/samples'
import type { InsuranceDocumentGroup } from '@/api-sdk/fr/records/document'
import { documentGroups } from './feature'

export const samples = sampleRoutes(documentGroups, {
  InsuranceDocumentsGroup: async (get) => ({
    documentGroup: first(await get<InsuranceDocumentGroup[]>('/insurance_document_groups/all')),
  }),
})
