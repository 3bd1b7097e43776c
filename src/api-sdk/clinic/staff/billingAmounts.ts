// What the clinic owes its health professionals, which its administrators check and send. No screen of the
// member app calls it.
import { convertObjectKeysToSnakeCase, mutation, query, url, type Id } from '../../core'
import { afterSuccess } from '../keys'

const BILLING_AMOUNTS = 'useGetClinicBillingAmountsQuery'

export const useGetClinicBillingAmountsQuery = query(() => ({
  key: [BILLING_AMOUNTS],
  get: url<unknown[]>`/clinic/admin/billing_amounts`,
  shape: ['unknown'],
  saved: false,
}))

interface AmountChange {
  id: Id
  amountInCents: number
  amountComment: string
  details: object
}

export const useEditBillingAmountMutation = mutation({
  ifLost: 'again',
  send: ({ id, ...change }: AmountChange, { api }) =>
    api.patch(url`/clinic/admin/billing_amounts/${id}/amount`, convertObjectKeysToSnakeCase(change)),
  refresh: afterSuccess(BILLING_AMOUNTS),
})

interface Chosen {
  billingAmountIds: Id[]
}

export const useSendBillingAmountsMutation = mutation({
  ifLost: 'unknown',
  send: (chosen: Chosen, { api }) =>
    api.post('/clinic/admin/billing_amounts/send', convertObjectKeysToSnakeCase(chosen)),
  refresh: afterSuccess(BILLING_AMOUNTS),
})

export const useValidateBillingAmountsMutation = mutation({
  ifLost: 'unknown',
  send: (chosen: Chosen, { api }) =>
    api.post('/clinic/admin/billing_amounts/validate', convertObjectKeysToSnakeCase(chosen)),
  refresh: afterSuccess(BILLING_AMOUNTS),
})
