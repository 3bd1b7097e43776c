import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {}

/** What the cover costs, and who pays it. */
export const price: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {},
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
