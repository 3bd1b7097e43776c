import type { Feature } from '@/shared/common-mobile/app/feature'

/** The frames, and what narrows them: filters and the size of a face. */
export const glassesCatalogue: Feature<unknown, keyof typeof import('./texts/fr.json')> = {
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
