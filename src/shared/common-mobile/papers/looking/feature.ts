import type { Feature } from '../../app/feature'

export type DocumentPreviewTextKey = keyof typeof import('./texts/en.json')

export interface DocumentPreviewRoutes {
  /** `documentType` is a MIME type. */
  DocumentPreview: { fileUri: string; documentType?: string | null; title?: string }
}

export const documentPreview: Feature<DocumentPreviewRoutes, DocumentPreviewTextKey> = {
  routes: { DocumentPreview: () => import('./DocumentPreviewScreen') },
  texts: {
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
    nl: () => import('./texts/nl.json'),
    es: () => import('./texts/es.json'),
  },
}
