import { isApiError, useApiSdk, type Id } from '@/api-sdk/core'
import {
  useDeleteInsuranceDocumentGroupMutation,
  useInsuranceDocumentGroupQuery,
} from '@/api-sdk/fr/insurance/documentGroups'
import { useDeleteInsuranceDocumentMutation } from '@/api-sdk/fr/insurance/documents'

/** The request as the server holds it. */
export function useGroup() {
  const sdk = useApiSdk()
  const { mutateAsync: deleteDocument } = useDeleteInsuranceDocumentMutation()
  const { mutateAsync: deleteGroup } = useDeleteInsuranceDocumentGroupMutation()

  /** Never from the cache: a document may have arrived although its answer was lost. */
  async function documentsOf(groupId: Id) {
    await sdk.queryClient.invalidateQueries({ queryKey: useInsuranceDocumentGroupQuery.getKey(groupId) })
    try {
      return (await useInsuranceDocumentGroupQuery.fetch(sdk, groupId)).documents
    } catch (error) {
      // An earlier try has deleted it and lost only its answer, or it was deleted on another phone.
      if (isApiError(error) && error.status === 404) return []
      throw error
    }
  }

  /**
   * Deleting the group alone would leave its documents. After a failure, a new call goes on with what is left. Gives false
   * when one of them is being read: it stays, and a request can't be withdrawn by half.
   */
  async function withdraw(groupId: Id) {
    const documents = await documentsOf(groupId)
    if (!documents.every(({ canDelete }) => canDelete)) return false
    for (const { id } of documents) await deleteDocument(id)
    await deleteGroup(groupId)
    return true
  }

  return { withdraw }
}
