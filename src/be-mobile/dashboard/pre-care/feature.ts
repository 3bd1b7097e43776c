import type { Id } from '@/api-sdk/core'
import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  PreCareTypeChoice: undefined
  /** `insuranceProfileId` names the person who is proposed. Without it, that is the member. */
  PreCareDocuments: { documentType: 'severe_illness_declaration'; insuranceProfileId?: number | null }
  RequestApproval: { coverageItemTitle: string; beneficiaryId?: Id }
  SevereIllnessDetails: { severeIllnessId: Id }
}

export const preCare: Feature<Routes, keyof typeof import('./texts/nl.json')> = {
  routes: {
    PreCareTypeChoice: () => import('./PreCareTypeChoiceScreen'),
    PreCareDocuments: {
      load: () => import('./PreCareDocumentsScreen'),
      getId: ({ insuranceProfileId }) => String(insuranceProfileId ?? 'member'),
    },
    RequestApproval: {
      load: () => import('./RequestApprovalScreen'),
      getId: ({ beneficiaryId }) => String(beneficiaryId),
    },
    SevereIllnessDetails: {
      load: () => import('./SevereIllnessDetailsScreen'),
      getId: ({ severeIllnessId }) => String(severeIllnessId),
    },
  },
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
}
