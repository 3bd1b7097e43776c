import { isSameId } from '../../core/cache/keys'
import { deleteOnce } from '../../core/deleteOnce'
import { mutation, query, url, wholeList, type Id } from '../../core/endpoints'
import { sendAndCheck } from '../../core/sendAndCheck'
import type { Tools } from '../../core/tools'
import { QueryKeyTag } from '../keys'
import { documentShape, type InsuranceDocumentGroup, type InsuranceDocumentPublic } from '../records/document'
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

async function deleteDocument(id: Id, tools: Tools) {
  const { cache, dispatch, userId } = tools
  await deleteOnce(tools, url`/insurance_documents/${id}`)
  dispatch(insuranceDocumentsPublicDeleteAction(id))
  cache.setQueryData<InsuranceDocumentPublic[]>(documentsKey(userId), (documents) =>
    documents?.filter((document) => !isSameId(document.id, id)),
  )
}
const bothLists = (_: unknown, { userId }: Tools) => [groupsKey(userId), documentsKey(userId)]

export const useDeleteInsuranceDocumentMutation = mutation({
  ifLost: 'settled',
  send: deleteDocument,
  refresh: bothLists,
})

/** One after the other, the group last. The first failure leaves the rest as it is. */
export const useDeleteGroupAndItsDocumentsMutation = mutation({
  ifLost: 'settled',
  async send({ id: groupId, documents }: InsuranceDocumentGroup, tools) {
    for (const { id } of documents) await deleteDocument(id, tools)
    await deleteOnce(tools, url`/insurance_document_groups/${groupId}`)
  },
  refresh: bothLists,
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

/** One request at a time, whatever becomes of the answer. An earlier one that is answered stands for no new one. */
export const useReprocessInsuranceDocumentMutation = mutation({
  ifLost: 'settled',
  async send({ insuranceDocumentId, reason, detail }: Reprocess, { api }) {
    const path = reprocessOf(insuranceDocumentId)
    const isAsked = async () => (await api.get(path))[0]?.status === 'pending'
    if (await isAsked().catch(() => false)) return
    await sendAndCheck(() => api.post(path, { reason, detail }), isAsked)
  },
  refresh: 'all',
  waits: true,
})
