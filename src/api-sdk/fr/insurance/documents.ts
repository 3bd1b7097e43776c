import { isSameId } from '../../core/cache/keys'
import { deleteOnce } from '../../core/deleteOnce'
import { mutation, query, url, wholeList, type Id } from '../../core/endpoints'
import { sendAndCheck } from '../../core/sendAndCheck'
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
  send: async (id: Id, tools) => {
    const { cache, dispatch, userId } = tools
    await deleteOnce(tools, url`/insurance_documents/${id}`)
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

const reprocessOf = (insuranceDocumentId: Id) =>
  url<ReprocessRequest[]>`/insurance_documents/${insuranceDocumentId}/reprocess`

/** Newest first; empty when none was made. */
export const useReprocessStatusForInsuranceDocumentQuery = query((insuranceDocumentId: Id) => ({
  key: ['useReprocessStatusForInsuranceDocumentQuery', { insuranceDocumentId }],
  get: reprocessOf(insuranceDocumentId),
  shape: wholeList({ status: 'string', createdAt: 'string' }),
  rule: 'fixed',
}))

interface Reprocess {
  insuranceDocumentId: Id
  /** One code, or several joined with ",". */
  reason: string
  detail?: string
}

/** A document is looked at again once, whatever becomes of the answer. */
export const useReprocessInsuranceDocumentMutation = mutation({
  async send({ insuranceDocumentId, reason, detail }: Reprocess, { api }) {
    const path = reprocessOf(insuranceDocumentId)
    const isAsked = async () => (await api.get(path)).length > 0
    if (await isAsked().catch(() => false)) return
    await sendAndCheck(() => api.post(path, { reason, detail }), isAsked)
  },
  refresh: 'all',
  waits: true,
})
