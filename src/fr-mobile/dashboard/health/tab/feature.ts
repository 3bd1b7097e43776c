import type { Feature } from '@/shared/common-mobile/app/feature'
import type { HealthTabRedirection } from './redirections'

interface Routes {
  HealthTab: Partial<HealthTabRedirection> | undefined
}

export const healthTab: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: { HealthTab: { load: () => import('./HealthTabScreen'), in: 'Dashboard' } },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
