import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  CoverageNotStarted: { coverageStartDate: string }
}

export const member: Feature<Routes, keyof typeof import('./texts/es.json')> = {
  routes: { CoverageNotStarted: () => import('./CoverageNotStartedScreen') },
  texts: {
    es: () => import('./texts/es.json'),
    en: () => import('./texts/en.json'),
  },
}
