import { useApiSdk, type Id } from '@/api-sdk/core'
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
  async function documentIdsOf(groupId: Id) {
    await sdk.queryClient.invalidateQueries({ queryKey: useInsuranceDocumentGroupQuery.getKey(groupId) })
    const { documents } = await useInsuranceDocumentGroupQuery.fetch(sdk, groupId)
    return documents.map(({ id }) => id)
  }

  /** Deleting the group alone would leave its documents. After a failure, a new call goes on with what is left. */
  async function withdraw(groupId: Id) {
    for (const id of await documentIdsOf(groupId)) await deleteDocument(id)
    await deleteGroup(groupId)
  }

  return { withdraw }
}
