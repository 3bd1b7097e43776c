import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {}

/** What an account without the tabs sees instead. */
export const accountStates: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {},
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
