import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  EyewearJourney: undefined
}

/** The store for glasses: what all its pages share. */
export const glasses: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    EyewearJourney: { load: () => import('./EyewearJourneyNavigator'), options: { gestureEnabled: false } },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
