import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {}

/** What the cover would cost with other people on it. */
export const costSimulator: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {},
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
