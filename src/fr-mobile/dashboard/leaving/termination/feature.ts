import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {}

/** A member who pays alone ends the contract. */
export const termination: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {},
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
