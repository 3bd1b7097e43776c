import { mutation, query, url, type Id } from '../core/endpoints'
import { familyBalanceShape, type FamilyBalance } from './records/overpayment'

export const useBalanceQuery = query(() => ({
  key: ['useBalanceQuery'],
  get: url<FamilyBalance>`/overpayments/balance`,
  shape: familyBalanceShape,
}))

interface OverpaymentIntent {
  customerId: string
  customerEphemeralKeySecret: string
  paymentIntentClientSecret: string
}

/** `amount` is in cents. The debt stays until the payment service tells the server that it is paid. */
export const useCreateOverpaymentIntentMutation = mutation({
  ifLost: 'again',
  send: ({ userId, amount }: { userId: Id; amount: number }, { api }) =>
    api.post(url<OverpaymentIntent>`/users/${userId}/create_overpayment_payment_intent`, { amount }),
})
