import { useCurrentUserId } from '@/api-sdk/core'
import { useVisibleInsuranceDocumentsQuery } from '@/api-sdk/fr/insurance/documents'

export function useQuoteDocument(documentId: number) {
  // A notification tells of a quote that the saved list may not know yet, or knows in its former state.
  const documents = useVisibleInsuranceDocumentsQuery(useCurrentUserId(), { staleTime: 0 })
  return { documents, document: documents.data?.find(({ id }) => id === documentId) }
}
