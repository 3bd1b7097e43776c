import type { Feature } from '@/shared/common-mobile/app/feature'
import { programPage } from '../frame/programPage'

export interface PathRoutes {
  HealthProgramSummary: { programSlug: string; hasJustEnrolled?: boolean }
}

/** All days of a programme on one path. */
export const programPath: Feature<PathRoutes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    HealthProgramSummary: programPage(() => import('./HealthProgramSummaryScreen')),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
