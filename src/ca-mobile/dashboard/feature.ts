import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  Dashboard: undefined
  Home: undefined
  Profile: undefined
}

export const dashboard: Feature<Routes, keyof typeof import('./texts/en.json')> = {
  routes: {
    Dashboard: () => import('./DashboardNavigator'),
    Home: { load: () => import('./HomeScreen'), in: 'Dashboard' },
    Profile: { load: () => import('./ProfileScreen'), in: 'Dashboard' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
