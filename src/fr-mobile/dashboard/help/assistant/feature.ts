import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {}

/** The assistant answers first; a person takes over when that is not enough. */
export const helpAssistant: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {},
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
