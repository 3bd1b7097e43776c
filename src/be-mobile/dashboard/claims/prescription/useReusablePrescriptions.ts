import { useUserDocumentsQuery } from '@/api-sdk/be/documents'
import { isSameId } from '@/api-sdk/core'
import { useClaim } from '../context'

/** The patient's own, once the insurer has read them. `list` is missing while nobody knows. */
export function useReusablePrescriptions() {
  const { beneficiaryId } = useClaim().claim
  const query = useUserDocumentsQuery()
  const list = query.data?.filter(
    ({ userId, type, status }) =>
      isSameId(userId, beneficiaryId) && type === 'prescription' && status === 'processed',
  )
  return { query, list }
}
