import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {}

/** An invitation becomes an account. */
export const signUp: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  when: 'signedOut',
  routes: {},
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
