import { isSameId } from '../../core/cache/keys'
import { mutation, query, url, wholeList, type Id } from '../../core/endpoints'
import { QueryKeyTag } from '../keys'
import { documentShape, type InsuranceDocumentPublic } from '../records/document'
import { insuranceDocumentsPublicDeleteAction } from '../store/resources'
import { groupsKey } from './documentGroups'

const documentsKey = (userId: Id | null) => [
  QueryKeyTag.InsuranceApi,
  { userId },
  'visibleInsuranceDocuments',
]

export const useVisibleInsuranceDocumentsQuery = query((userId: Id) => ({
  key: documentsKey(userId),
  get: url<InsuranceDocumentPublic[]>`/users/${userId}/visible_insurance_documents`,
  shape: [documentShape],
}))

export const useVisibleInsuranceDocumentQuery = query((userId: Id, insuranceDocumentId: Id) => ({
  key: [...documentsKey(userId), { insuranceDocumentId }],
  get: url<InsuranceDocumentPublic>`/users/${userId}/visible_insurance_documents/${insuranceDocumentId}`,
  shape: documentShape,
}))

export const useDeleteInsuranceDocumentMutation = mutation({
  send: async (id: Id, { api, cache, dispatch, userId }) => {
    await api.del(url`/insurance_documents/${id}`)
    dispatch(insuranceDocumentsPublicDeleteAction(id))
    cache.setQueryData<InsuranceDocumentPublic[]>(documentsKey(userId), (documents) =>
      documents?.filter((document) => !isSameId(document.id, id)),
    )
  },
  refresh: (_, { userId }) => [groupsKey(userId), documentsKey(userId)],
})

/** The member's request to have a document looked at again. */
export interface ReprocessRequest {
  status: 'pending' | 'done' | 'rejected'
  createdAt: string
}

/** Newest first; empty when none was made. */
export const useReprocessStatusForInsuranceDocumentQuery = query((insuranceDocumentId: Id) => ({
  key: ['useReprocessStatusForInsuranceDocumentQuery', { insuranceDocumentId }],
  get: url<ReprocessRequest[]>`/insurance_documents/${insuranceDocumentId}/reprocess`,
  shape: wholeList({ status: 'string', createdAt: 'string' }),
  rule: 'fixed',
}))

interface Reprocess {
  insuranceDocumentId: Id
  /** One code, or several joined with ",". */
  reason: string
  detail?: string
}

export const useReprocessInsuranceDocumentMutation = mutation({
  send: ({ insuranceDocumentId, reason, detail }: Reprocess, { api }) =>
    api.post(url`/insurance_documents/${insuranceDocumentId}/reprocess`, { reason, detail }),
  refresh: 'all',
  waits: true,
})
