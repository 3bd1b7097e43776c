import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {}

/** A new employee who is still covered elsewhere. */
export const previousCover: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {},
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
