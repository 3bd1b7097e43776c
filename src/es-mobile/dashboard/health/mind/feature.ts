import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  Wellbeing: { exerciseId?: string } | undefined
  MindScreen: { exerciseId?: string } | undefined
  RedirectToMindScreen: { exerciseId?: string } | undefined
}

/** The library of breathing exercises and meditations. */
export const mind: Feature<Routes, keyof typeof import('./texts/es.json')> = {
  routes: {
    Wellbeing: { load: () => import('./MindScreen'), in: 'Dashboard' },
    MindScreen: { load: () => import('./MindScreen'), onlyWith: ['kivo_dravo'] },
    RedirectToMindScreen: () => import('./RedirectToMindScreen'),
  },
  texts: { es: () => import('./texts/es.json'), en: () => import('./texts/en.json') },
}
