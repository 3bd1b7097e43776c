// Who gets a self-employed member's pay information and invoices: only members' web pages name them.
import { convertObjectKeysToSnakeCase, mutation, query, url, type Id } from '../../core'
import { QueryKeyTag } from '../keys'

interface Accountant {
  id: Id
  email: string
  sendPayInfo: boolean
  sendInvoices: boolean
}

export const useFreelancerAccountantQuery = query((userId: Id) => ({
  key: [QueryKeyTag.IndividualApi, 'accountant'],
  get: url<{ accountant?: Accountant | null }>`/users/${userId}`,
  expands: ['accountant'],
  shape: { 'accountant?': { id: 'id', email: 'string', sendPayInfo: 'boolean', sendInvoices: 'boolean' } },
  pick: ({ accountant }) => accountant,
  rule: 'fixed',
  saved: false,
}))

type Terms = Omit<Accountant, 'id'>
const refresh = () => [[QueryKeyTag.IndividualApi]]

export const useCreateFreelancerAccountantMutation = mutation({
  send: (accountant: Terms & { customerUserId: Id }, { api }) =>
    api.post('/accountants', convertObjectKeysToSnakeCase(accountant)),
  refresh,
  waits: true,
})

export const useUpdateFreelancerAccountantMutation = mutation({
  send: ({ accountantId, ...terms }: Terms & { accountantId: Id }, { api }) =>
    api.patch(url`/accountants/${accountantId}`, convertObjectKeysToSnakeCase(terms)),
  refresh,
  waits: true,
})

export const useDeleteFreelancerAccountantMutation = mutation({
  send: ({ accountantId }: { accountantId: Id }, { api }) => api.del(url`/accountants/${accountantId}`),
  refresh,
  waits: true,
})
