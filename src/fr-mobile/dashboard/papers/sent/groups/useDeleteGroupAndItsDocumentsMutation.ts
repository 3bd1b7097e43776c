import { useMutation } from '@tanstack/react-query'
import { useDeleteInsuranceDocumentGroupMutation } from '@/api-sdk/fr/insurance/documentGroups'
import { useDeleteInsuranceDocumentMutation } from '@/api-sdk/fr/insurance/documents'
import type { InsuranceDocumentGroup } from '@/api-sdk/fr/records/document'

/** One after the other, the group last. The first failure leaves the rest as it is. */
export function useDeleteGroupAndItsDocumentsMutation() {
  const { mutateAsync: deleteDocument } = useDeleteInsuranceDocumentMutation()
  const { mutateAsync: deleteGroup } = useDeleteInsuranceDocumentGroupMutation()
  return useMutation({
    async mutationFn({ documentGroup }: { documentGroup: InsuranceDocumentGroup }) {
      for (const { id } of documentGroup.documents) await deleteDocument(id)
      await deleteGroup(documentGroup.id)
    },
  })
}
