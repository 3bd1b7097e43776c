import { sampleRoutes } from '@test/routes/samples'
import type { InsuranceDocumentPublic } from '@/api-sdk/fr/records/document'
import { documentDetails } from './feature'

export const samples = sampleRoutes(
  documentDetails,
  {
    InsuranceDocumentDetails: { documentId: 1201 },
    InsuranceDocumentPreview: async (get) => ({
      insuranceDocument: await get<InsuranceDocumentPublic>('/users/101/visible_insurance_documents/1201'),
    }),
    PECRequestDetail: {
      pecRequest: { id: 1701, careDate: '2026-03-07', careEndDate: null, establishment: 'Clinique du Parc' },
    },
  },
  { memberOf: { PECRequestDetail: 143 } },
)
