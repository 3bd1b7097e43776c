import type { Feature } from '@/shared/common-mobile/app/feature'

export const gate: Feature<{ Dashboard: undefined }, keyof typeof import('./texts/fr.json')> = {
  routes: {
    Dashboard: { load: () => import('./DashboardNavigator'), aliases: ['DashboardTabs'], keepsSplash: true },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
