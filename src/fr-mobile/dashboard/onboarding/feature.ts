import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {}

/** A new employee goes from the invitation to a policy. */
export const employeeOnboarding: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {},
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
