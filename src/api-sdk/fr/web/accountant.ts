// Who gets a self-employed member's pay information and invoices: only members' web pages name them.
import { convertObjectKeysToSnakeCase, mutation, query, url, type Id, type Tools } from '../../core'
import { deleteOnce } from '../../core/deleteOnce'
import { sendOrFind } from '../../core/sendAndCheck'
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
const change = (id: Id, terms: Terms, { api }: Tools) =>
  api.patch(url`/accountants/${id}`, convertObjectKeysToSnakeCase(terms))

const refresh = () => [[QueryKeyTag.IndividualApi]]

export const useCreateFreelancerAccountantMutation = mutation({
  ifLost: 'settled',
  send: ({ customerUserId, ...terms }: Terms & { customerUserId: Id }, tools) =>
    sendOrFind(
      () => tools.api.post('/accountants', convertObjectKeysToSnakeCase({ customerUserId, ...terms })),
      async () => {
        const { accountant } = await tools.api.get(customer(customerUserId), ['accountant'])
        // An earlier try may have named them, and the terms have been corrected since.
        return accountant?.email === terms.email ? change(accountant.id, terms, tools) : undefined
      },
    ),
  refresh,
  waits: true,
})

export const useUpdateFreelancerAccountantMutation = mutation({
  ifLost: 'again',
  send: ({ accountantId, ...terms }: Terms & { accountantId: Id }, tools) =>
    change(accountantId, terms, tools),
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
