import type { Feature } from '@/shared/common-mobile/app/feature'

/** What every screen of the health programmes calls their exercises. */
export const programTexts: Feature<unknown, keyof typeof import('./texts/fr.json')> = {
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
