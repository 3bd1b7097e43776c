import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import type { HealthProfessional } from '@/api-sdk/fr/records/healthProfessional'
import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  OutOfPocketDetails: {
    careEvent: CareEventPublic
    /** In cents. */
    outOfPocketAmount: number
    healthProfessional?: HealthProfessional
    isMissingJustification: boolean
    isPending: boolean
  }
  OverpaidCareEventDetail: { careEvent: Pick<CareEventPublic, 'id'>; beneficiaryFirstName?: string }
}

export const outOfPocket: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    OutOfPocketDetails: {
      load: () => import('./OutOfPocketDetailsScreen'),
      getId: ({ careEvent }) => String(careEvent.id),
    },
    OverpaidCareEventDetail: () => import('./OverpaidCareEventDetailScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
