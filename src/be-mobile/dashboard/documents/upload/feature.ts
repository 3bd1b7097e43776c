import type { Feature } from '@/shared/common-mobile/app/feature'
import type { LocalFile } from './documentState'

// `usePickDocument` opens these. Each page has a picker and a preview of its own, so Back takes one page off.
interface Routes {
  DocumentUploadPicker: { titleOverride: string; previousPages: LocalFile[] }
  DocumentUploadPreview: { titleOverride: string; pages: LocalFile[] }
}

export const documentUploadScreens: Feature<Routes, keyof typeof import('./texts/nl.json')> = {
  routes: {
    DocumentUploadPicker: {
      load: () => import('./DocumentUploadPickerScreen'),
      getId: ({ previousPages }) => String(previousPages.length),
    },
    DocumentUploadPreview: {
      load: () => import('./DocumentUploadPreviewScreen'),
      getId: ({ pages }) => String(pages.length),
    },
  },
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
}
