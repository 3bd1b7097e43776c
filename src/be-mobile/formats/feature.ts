import type { Feature } from '@/shared/common-mobile/app/feature'

/** The names of cares, documents, stays and debts. The first screen shows them, so they load before it. */
export const formats: Feature<unknown, keyof typeof import('./texts/nl.json')> = {
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
}
