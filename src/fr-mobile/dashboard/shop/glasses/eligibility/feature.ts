import type { Feature } from '@/shared/common-mobile/app/feature'

/** Why a member can’t order glasses now, and what they can do. */
export const glassesEligibility: Feature<unknown, keyof typeof import('./texts/fr.json')> = {
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
