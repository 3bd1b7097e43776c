import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {}

/** Who the employee is: number, name, birth date and address. */
export const onboardingIdentity: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {},
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
