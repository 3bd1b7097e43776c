import type { Feature } from '@/shared/common-mobile/app/feature'

export const gate: Feature<{ Dashboard: undefined }, keyof typeof import('./texts/es.json')> = {
  routes: {
    Dashboard: { load: () => import('./DashboardNavigator'), aliases: ['Home'] },
  },
  texts: {
    es: () => import('./texts/es.json'),
    en: () => import('./texts/en.json'),
  },
}
