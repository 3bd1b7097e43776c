import { first, sampleRoutes } from '@test/routes/samples'
import type { HealthCoverage } from '@/api-sdk/fr/insurance/healthCoverage'
import { guarantee } from './feature'

const TABLE = '/health_coverages/by_short_name/v12'

export const samples = sampleRoutes(guarantee, {
  HealthGuaranteeDetailV2: async (get) => ({
    healthGuarantee: first((await get<HealthCoverage>(`${TABLE}?version=2`)).renderedGuaranteesV2),
  }),
  HealthGuaranteeDetail: async (get) => ({
    healthGuarantee: first((await get<HealthCoverage>(TABLE)).renderedGuarantees),
  }),
  BirthGrantUploadActionPreview: {
    previewedDoc: { fileUri: 'file:///certificate.jpg', mimeType: 'image/jpeg' },
    guaranteeTitle: 'Prime de naissance',
    guaranteeEmoji: '👶',
  },
})
