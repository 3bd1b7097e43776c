import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {}

/** The ways to reach the care team. */
export const contact: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {},
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
