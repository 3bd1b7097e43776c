import type { Feature } from '../app/feature'

export type PrivacyTextKey = keyof typeof import('./texts/en.json')

/** Texts only: each country draws these pages in routes of its own. */
export const privacy: Feature<unknown, PrivacyTextKey> = {
  texts: {
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
    nl: () => import('./texts/nl.json'),
  },
}
