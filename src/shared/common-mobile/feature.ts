import type { Feature } from './app/feature'

export type CommonTextKey = keyof typeof import('./texts/en.json')

/** The shell's own texts. It stands first in every country's list, so that a country can reword any of them. */
export const common: Feature<unknown, CommonTextKey> = {
  when: 'always',
  texts: {
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
    nl: () => import('./texts/nl.json'),
    es: () => import('./texts/es.json'),
  },
}
