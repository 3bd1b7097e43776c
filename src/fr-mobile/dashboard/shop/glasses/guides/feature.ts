import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  EyewearPupillaryDistanceGuide: undefined
  EyewearUnsupportedCases: undefined
}

/** How to measure the distance between two pupils, and what can't be ordered online. */
export const glassesGuides: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    EyewearPupillaryDistanceGuide: () => import('./EyewearPupillaryDistanceGuideScreen'),
    EyewearUnsupportedCases: { load: () => import('./EyewearUnsupportedCasesScreen'), in: 'EyewearJourney' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
