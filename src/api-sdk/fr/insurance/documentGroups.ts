import { deleteOnce } from '../../core/deleteOnce'
import { forCurrentUser, mutation, query, url, type Id } from '../../core/endpoints'
import type { DocumentGroupContext } from '../enums/documents'
import { QueryKeyTag } from '../keys'
import { documentGroupShape, type InsuranceDocumentGroup } from '../records/document'

export const groupsKey = (userId: Id | null) => [
  QueryKeyTag.InsuranceApi,
  { userId },
  'insuranceDocumentGroups',
]

export const useInsuranceDocumentGroupsQuery = forCurrentUser(
  query((userId: Id) => ({
    key: groupsKey(userId),
    get: url<InsuranceDocumentGroup[]>`/insurance_document_groups/all`,
    shape: [documentGroupShape],
  })),
)

export const useInsuranceDocumentGroupQuery = query((id: Id) => ({
  key: ['insuranceDocumentGroup', { id }],
  get: url<InsuranceDocumentGroup>`/insurance_document_groups/${id}`,
  shape: documentGroupShape,
  rule: 'fixed',
}))

interface NewGroup {
  title: string
  emoji: string
  context?: DocumentGroupContext | null
}

/** Gives the id of the new group. */
export const useCreateInsuranceDocumentGroupMutation = mutation({
  send: async ({ title, emoji, context }: NewGroup, { api, userId }) => {
    const body = { user_id: userId, title, emoji, context }
    return (await api.post<{ id: number }>('/insurance_document_groups', body)).id
  },
  refresh: 'all',
})

export const useDeleteInsuranceDocumentGroupMutation = mutation({
  send: (id: Id, tools) => deleteOnce(tools, url`/insurance_document_groups/${id}`),
  refresh: (_, { userId }) => [groupsKey(userId)],
})
