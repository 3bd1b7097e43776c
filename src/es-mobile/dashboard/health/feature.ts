import type { Feature } from '@/shared/common-mobile/app/feature'

export const healthTab: Feature<{ Health: undefined }, keyof typeof import('./texts/es.json')> = {
  routes: {
    Health: { load: () => import('./AppointmentsScreen'), in: 'Dashboard' },
  },
  texts: {
    es: () => import('./texts/es.json'),
    en: () => import('./texts/en.json'),
  },
}
