import type { Id } from '@/api-sdk/core'
import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../links/memberLink'

interface Routes {
  UserDocumentDetails: { documentId: Id }
}

const DOCUMENT_PATH = '/document-details/'

export const documents: Feature<Routes, keyof typeof import('./texts/nl.json')> = {
  routes: {
    UserDocumentDetails: {
      load: () => import('./UserDocumentDetailsScreen'),
      getId: ({ documentId }) => String(documentId),
    },
  },
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
  links: [
    memberLink(
      'documentLink',
      (path) => path.startsWith(DOCUMENT_PATH),
      ({ path }) => ({
        name: 'UserDocumentDetails',
        params: { documentId: path.slice(DOCUMENT_PATH.length) },
      }),
    ),
  ],
}
