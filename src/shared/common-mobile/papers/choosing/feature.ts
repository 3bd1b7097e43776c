import type { Feature } from '../../app/feature'

export type DocumentPickerTextKey = keyof typeof import('./texts/en.json')

export const documentPicker: Feature<unknown, DocumentPickerTextKey> = {
  texts: {
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
    nl: () => import('./texts/nl.json'),
    es: () => import('./texts/es.json'),
  },
}
