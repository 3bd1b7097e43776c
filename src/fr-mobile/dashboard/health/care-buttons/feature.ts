import type { Feature } from '@/shared/common-mobile/app/feature'

/** The buttons that lead from a health content to a professional, the cover or the clinic. */
export const careButtons: Feature<unknown, keyof typeof import('./texts/fr.json')> = {
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
