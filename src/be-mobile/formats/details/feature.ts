import type { Feature } from '@/shared/common-mobile/app/feature'

/** The names of care acts and of kinds of stay. No first screen shows them, so they load later. */
export const detailFormats: Feature<unknown, keyof typeof import('./texts/nl.json')> = {
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
}
