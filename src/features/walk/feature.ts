import type { Feature } from '@/shared/common-mobile/app/feature'

/** What several pages of the walking challenge say. */
export const walkTexts: Feature<unknown, keyof typeof import('./texts/fr.json')> = {
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
