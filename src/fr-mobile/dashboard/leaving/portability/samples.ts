import { sampleRoutes } from '@test/routes/samples'
import { AniJustificationType } from '@/api-sdk/fr/enums/portability'
import { portability } from './feature'

export const samples = sampleRoutes(
  portability,
  {
    MonthlyAniJustificationItem: {
      policyId: 458,
      month: '2025-03-01',
      justificationType: AniJustificationType.UnemploymentProof,
    },
    PoleEmploiIframe: { poleEmploiUrl: 'https://agency.example.test/?state=1' },
  },
  { member: 158 },
)
