import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {}

/** A price, person by person. */
export const priceBreakdown: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {},
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
