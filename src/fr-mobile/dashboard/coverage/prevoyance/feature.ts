import type { Id } from '@/api-sdk/core'
import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  PrevoyanceCoverageHelpCenter: undefined
  PrevoyanceCoverageTable: { planId: Id }
}

export const prevoyanceCoverage: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    PrevoyanceCoverageHelpCenter: () => import('./PrevoyanceCoverageHelpCenterScreen'),
    PrevoyanceCoverageTable: () => import('./PrevoyanceCoverageTableScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
