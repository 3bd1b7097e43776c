import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {}

/** The terms, the account and the policy, up to the last screen. */
export const onboardingPolicy: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {},
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
