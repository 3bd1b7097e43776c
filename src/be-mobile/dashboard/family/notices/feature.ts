import type { Feature } from '@/shared/common-mobile/app/feature'

/** The texts of what "Home" shows, which load at start. */
export const familyNotices: Feature<unknown, keyof typeof import('./texts/nl.json')> = {
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
}
