import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {}

/** One box finds articles and guarantees. */
export const helpSearch: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {},
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
