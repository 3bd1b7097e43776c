import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {}

/** Cover goes on after a job ends, against a proof for each month. */
export const portability: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {},
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
