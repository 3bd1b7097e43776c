import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {}

/** What was debited, and what is to come. */
export const payments: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {},
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
