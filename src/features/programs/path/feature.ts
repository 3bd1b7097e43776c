import type { Feature } from '@/shared/common-mobile/app/feature'

export interface PathRoutes {
  HealthProgramSummary: { programSlug: string; hasJustEnrolled?: boolean }
}

const IN = 'HealthProgramNavigator'

/** All days of a programme on one path. */
export const programPath: Feature<PathRoutes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    HealthProgramSummary: { load: () => import('./HealthProgramSummaryScreen'), in: IN },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
