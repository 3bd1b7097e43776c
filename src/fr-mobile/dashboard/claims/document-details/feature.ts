import type { Id } from '@/api-sdk/core'
import type { Feature } from '@/shared/common-mobile/app/feature'
import type { InsuranceDocumentPublic } from '@/api-sdk/fr/records/document'
import type { PecRequest } from '@/api-sdk/fr/records/policy'
import type { PreparedDocument } from '../../papers/sent/documentLists'
import { documentDetailsLink } from './links'

type Document = InsuranceDocumentPublic | PreparedDocument

interface Routes {
  /** A link gives only the id. */
  InsuranceDocumentDetails:
    { insuranceDocument: Document; documentId?: Id } | { insuranceDocument?: undefined; documentId: Id }
  InsuranceDocumentPreview: { insuranceDocument: Document; title?: string }
  PECRequestDetail: { pecRequest: PecRequest }
}

export const documentDetails: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    InsuranceDocumentDetails: {
      load: () => import('./InsuranceDocumentDetailsScreen'),
      getId: ({ insuranceDocument, documentId }) => String(insuranceDocument?.id ?? documentId),
    },
    InsuranceDocumentPreview: () => import('./InsuranceDocumentPreviewScreen'),
    PECRequestDetail: () => import('./PECRequestDetailScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [documentDetailsLink],
}
