import type { Feature } from '@/shared/common-mobile/app/feature'

/** The cards that lead to the walk from elsewhere in the app. */
export const walkHomeCards: Feature<unknown, keyof typeof import('./texts/fr.json')> = {
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
