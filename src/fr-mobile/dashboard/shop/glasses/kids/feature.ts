import type { Feature } from '@/shared/common-mobile/app/feature'

/** The store for children’s glasses, by age. */
export const kidsGlasses: Feature<unknown, keyof typeof import('./texts/fr.json')> = {
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
