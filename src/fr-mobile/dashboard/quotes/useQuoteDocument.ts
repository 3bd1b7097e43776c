import { useCurrentUserId } from '@/api-sdk/core'
import { useVisibleInsuranceDocumentsQuery } from '@/api-sdk/fr/insurance/documents'

export function useQuoteDocument(documentId: number) {
  const { data, isError, isPending, isFetching, refetch } =
    useVisibleInsuranceDocumentsQuery(useCurrentUserId())
  const document = data?.find(({ id }) => id === documentId)
  return {
    document,
    // A saved list may be older than the quote that a link names.
    isLoading: !document && (isPending || isFetching),
    hasFailed: !document && isError,
    refetch,
  }
}
