import type { Id } from '@/api-sdk/core'
import type { AniJustificationType } from '@/api-sdk/fr/enums/portability'
import type { AgencyAuthorisation } from '@/api-sdk/fr/insurance/unemploymentProof'
import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  AniDashboard: undefined
  AniExplanationModal: undefined
  /** The agency's page adds its authorisation, which is handed on once. */
  MonthlyAniJustificationItem: Partial<AgencyAuthorisation> & {
    policyId: Id
    /** Its first day. */
    month: string
    justificationType: AniJustificationType
  }
  PoleEmploiIframe: { poleEmploiUrl: string }
}

/** Cover goes on after a job ends, against a proof for each month. */
export const portability: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    AniDashboard: () => import('./AniDashboardScreen'),
    AniExplanationModal: { load: () => import('./AniExplanationModalScreen'), as: 'modal' },
    MonthlyAniJustificationItem: () => import('./month/MonthlyAniJustificationItemScreen'),
    PoleEmploiIframe: () => import('./agency/PoleEmploiIframeScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
