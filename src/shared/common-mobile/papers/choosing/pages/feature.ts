import type { LocalFile } from '@/platform/files'
import type { Feature } from '../../../app/feature'
import type { CallbacksKey } from '../../../navigation/callbacks'
import type { OnConfirmed } from './picking'

export interface Picking {
  titleOverride: string
  /** For a file whose first page has no name of its own. */
  defaultName?: string
  callbacks: CallbacksKey<{ onConfirmed: OnConfirmed }>
  /** Pages that the caller keeps. */
  keptUris: string[]
}

// `startPicking` leads to these. Each caller has a preview of its own, which holds the pages. Every further page comes from
// a picker above it, so Back from there loses nothing.
export interface DocumentUploadRoutes {
  DocumentUploadPicker: Picking & { previousPages: LocalFile[] }
  DocumentUploadPreview: Picking & { pages: LocalFile[] }
}

export type DocumentUploadTextKey = keyof typeof import('./texts/en.json')

/** Makes one file of the pages that a member picks, photos and PDFs side by side. It needs `documentPicker` and `documentPreview`. */
export const documentUploadScreens: Feature<DocumentUploadRoutes, DocumentUploadTextKey> = {
  routes: {
    DocumentUploadPicker: {
      load: () => import('./DocumentUploadPickerScreen'),
      getId: ({ callbacks, previousPages }) =>
        [callbacks.id, ...previousPages.map(({ fileUri }) => fileUri)].join(),
    },
    DocumentUploadPreview: {
      load: () => import('./DocumentUploadPreviewScreen'),
      getId: ({ callbacks }) => callbacks.id,
    },
  },
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
    es: () => import('./texts/es.json'),
  },
}
