import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  AdminDashboard: undefined
  AdminSelfCoverageChoice: undefined
}

/** An administrator without cover of their own. */
export const administrator: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    AdminDashboard: () => import('./AdminDashboardScreen'),
    AdminSelfCoverageChoice: () => import('./AdminSelfCoverageChoiceScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
