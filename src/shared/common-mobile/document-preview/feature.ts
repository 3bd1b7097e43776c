import type { Feature } from '../app/feature'

export type DocumentPreviewTextKey = keyof typeof import('./texts/en.json')

export const documentPreview: Feature<unknown, DocumentPreviewTextKey> = {
  texts: {
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
    nl: () => import('./texts/nl.json'),
    es: () => import('./texts/es.json'),
  },
}
