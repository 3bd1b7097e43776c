import type { CareEventKey } from '@/api-sdk/be/records/careEvent'
import type { Feature } from '@/shared/common-mobile/app/feature'

interface OneCare {
  careEventKey: CareEventKey
}

interface Routes {
  CareEventDetails: OneCare
  CareEventCareActsDetails: OneCare
  CareEventPaymentsDetail: OneCare
}

const getId = ({ careEventKey }: OneCare) => JSON.stringify(careEventKey)

export const cares: Feature<Routes, keyof typeof import('./texts/nl.json')> = {
  routes: {
    CareEventDetails: { load: () => import('./CareEventDetailsScreen'), getId },
    CareEventCareActsDetails: { load: () => import('./acts/CareEventCareActsDetailsScreen'), getId },
    CareEventPaymentsDetail: { load: () => import('./CareEventPaymentsDetailScreen'), getId },
  },
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
}
