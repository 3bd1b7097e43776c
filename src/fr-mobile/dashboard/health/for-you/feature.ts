import type { Feature } from '@/shared/common-mobile/app/feature'

/** The cards that the insurer has prepared for the member. They have no page of their own. */
export const forYou: Feature<unknown, keyof typeof import('./texts/fr.json')> = {
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
