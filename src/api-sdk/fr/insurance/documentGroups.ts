import { deleteOnce } from '../../core/deleteOnce'
import { forCurrentUser, mutation, query, url, type Id } from '../../core/endpoints'
import { isRefusal } from '../../core/errors'
import { knownBefore, sendOrFind } from '../../core/sendAndCheck'
import { shaped } from '../../core/shape'
import type { Tools } from '../../core/tools'
import type { DocumentGroupContext } from '../enums/documents'
import { QueryKeyTag } from '../keys'
import { documentGroupShape, type InsuranceDocumentGroup } from '../records/document'

export const groupsKey = (userId: Id | null) => [
  QueryKeyTag.InsuranceApi,
  { userId },
  'insuranceDocumentGroups',
]

const GROUPS = url<InsuranceDocumentGroup[]>`/insurance_document_groups/all`
export const useInsuranceDocumentGroupsQuery = forCurrentUser(
  query((userId: Id) => ({
    key: groupsKey(userId),
    get: GROUPS,
    shape: [documentGroupShape],
  })),
)

export const useInsuranceDocumentGroupQuery = query((id: Id) => ({
  key: ['insuranceDocumentGroup', { id }],
  get: url<InsuranceDocumentGroup>`/insurance_document_groups/${id}`,
  shape: documentGroupShape,
  rule: 'fixed',
}))

export interface NewGroup {
  title: string
  emoji: string
  context?: DocumentGroupContext | null
}

/** Gives the id of the new group. An older one of this name may be another person's, whose papers still wait. */
export async function createDocumentGroup({ title, emoji, context }: NewGroup, { api, userId }: Tools) {
  const former = await knownBefore(api.get(GROUPS))
  const group = await sendOrFind(
    () => api.post<{ id: number }>('/insurance_document_groups', { user_id: userId, title, emoji, context }),
    async (failure) => {
      if (!former || isRefusal(failure)) return undefined
      const isNew = ({ id }: InsuranceDocumentGroup) => !former.some((one) => one.id === id)
      return (await api.get(GROUPS)).find(
        (one) => isNew(one) && one.title === title && (one.context ?? null) === (context ?? null),
      )
    },
  )
  return shaped(group, { id: 'number' }).id
}

export const useDeleteInsuranceDocumentGroupMutation = mutation({
  ifLost: 'settled',
  send: (id: Id, tools) => deleteOnce(tools, url`/insurance_document_groups/${id}`),
  refresh: (_, { userId }) => [groupsKey(userId)],
})
