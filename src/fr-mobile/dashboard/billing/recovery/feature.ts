import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {}

/** What is unpaid, and what happens next. */
export const billingRecovery: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {},
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
