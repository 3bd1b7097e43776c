import { useCallback } from 'react'
import { InsuranceDocumentTypes } from '@/api-sdk/fr/enums/documents'
import type { InsuranceDocumentPublic } from '@/api-sdk/fr/records/document'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { useOpen } from '../../../typed'
import type { PecRequestItem, PreparedDocument } from './documentLists'
import type { FileUpload } from '../uploads/fileUploads'

export type ServerDocument = InsuranceDocumentPublic | PreparedDocument
export type DocumentEntry = ServerDocument | PecRequestItem | FileUpload

/** By its own file: a document on the server may be of a type that is newer than this version of the app. */
export const isUpload = (entry: DocumentEntry): entry is FileUpload => 'fileUri' in entry
export const isPecRequest = (entry: DocumentEntry): entry is PecRequestItem =>
  'type' in entry && entry.type === InsuranceDocumentTypes.Pec

export function destinationOf(entry: DocumentEntry, isEnabled: (flag: string) => boolean) {
  if (isUpload(entry)) {
    return {
      route: 'FileUploadPreview',
      params: { fileUpload: entry },
      link: 'open_uploaded_file_details',
    } as const
  }
  if (isPecRequest(entry)) {
    return {
      route: 'PECRequestDetail',
      params: { pecRequest: entry },
      link: 'open_pec_request_details',
    } as const
  }
  const link = 'open_document_details'
  if (entry.type !== InsuranceDocumentTypes.Quote) {
    return { route: 'InsuranceDocumentDetails', params: { insuranceDocument: entry }, link } as const
  }
  const route = isEnabled('quote_in_app') ? 'QuotePage' : 'QuoteDetails'
  return { route, params: { quoteInsuranceDocumentId: entry.id }, link } as const
}

export function useOpenDocumentDetails() {
  const open = useOpen()
  const { isEnabled } = useFeatureFlags()
  return useCallback(
    (entry: DocumentEntry) => {
      const { route, params, link } = destinationOf(entry, isEnabled)
      open(route, params, { link })()
    },
    [open, isEnabled],
  )
}
