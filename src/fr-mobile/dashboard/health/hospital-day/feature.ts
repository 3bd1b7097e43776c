import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  HospitalDayVisitHelp: undefined
}

/** Before a day in hospital: what to bring, and who of the clinic can help. The other pages are the claims'. */
export const hospitalDay: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: { HospitalDayVisitHelp: () => import('./HospitalDayVisitHelpScreen') },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
