// Who gets a self-employed member's pay information and invoices: only members' web pages name them.
import { convertObjectKeysToSnakeCase, mutation, query, url, type Id } from '../../core'
import { deleteOnce } from '../../core/deleteOnce'
import { sendAndCheck } from '../../core/sendAndCheck'
import { QueryKeyTag } from '../keys'

interface Accountant {
  id: Id
  email: string
  sendPayInfo: boolean
  sendInvoices: boolean
}

const customer = (userId: Id) => url<{ accountant?: Accountant | null }>`/users/${userId}`

export const useFreelancerAccountantQuery = query((userId: Id) => ({
  key: [QueryKeyTag.IndividualApi, 'accountant'],
  get: customer(userId),
  expands: ['accountant'],
  shape: { 'accountant?': { id: 'id', email: 'string', sendPayInfo: 'boolean', sendInvoices: 'boolean' } },
  pick: ({ accountant }) => accountant,
  rule: 'fixed',
  saved: false,
}))

type Terms = Omit<Accountant, 'id'>
const refresh = () => [[QueryKeyTag.IndividualApi]]

export const useCreateFreelancerAccountantMutation = mutation({
  ifLost: 'settled',
  send: (accountant: Terms & { customerUserId: Id }, { api }) =>
    sendAndCheck(
      () => api.post('/accountants', convertObjectKeysToSnakeCase(accountant)),
      async () =>
        (await api.get(customer(accountant.customerUserId), ['accountant'])).accountant?.email ===
        accountant.email,
    ),
  refresh,
  waits: true,
})

export const useUpdateFreelancerAccountantMutation = mutation({
  ifLost: 'again',
  send: ({ accountantId, ...terms }: Terms & { accountantId: Id }, { api }) =>
    api.patch(url`/accountants/${accountantId}`, convertObjectKeysToSnakeCase(terms)),
  refresh,
  waits: true,
})

export const useDeleteFreelancerAccountantMutation = mutation({
  ifLost: 'settled',
  send: ({ accountantId }: { accountantId: Id }, tools) =>
    deleteOnce(tools, url`/accountants/${accountantId}`),
  refresh,
  waits: true,
})
