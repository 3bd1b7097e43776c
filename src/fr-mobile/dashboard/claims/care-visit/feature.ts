import type { Feature } from '@/shared/common-mobile/app/feature'
import type { CareVisitDetails } from '../CareVisitListItem'

interface Routes {
  CareVisitDetail: CareVisitDetails
}

export const careVisit: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: { CareVisitDetail: () => import('./CareVisitDetailScreen') },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
