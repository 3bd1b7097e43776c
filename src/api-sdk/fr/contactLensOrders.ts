// Orders of contact lenses, and their payment. Amounts are in cents.
import { Logger } from '@/foundation/logger'
import { currentLanguage } from '@/foundation/texts'
import { isSameId } from '../core/cache/keys'
import { mutation, query, url, wholeList, type Id } from '../core/endpoints'
import { sendAndCheck } from '../core/sendAndCheck'
import {
  CONTACT_LENS_CART_QUERY_KEY,
  lineShape,
  sumsShape,
  type ContactLensCart,
  type ContactLensCartLine,
} from './contactLensCart'
import { EYEWEAR_ELIGIBILITY_QUERY_KEY, type OpticalOrderStatus, type OrderDeliveryAddress } from './eyewear'

export const CONTACT_LENS_ORDERS_QUERY_KEY = 'CONTACT_LENS_ORDERS'
export const CONTACT_LENS_PAYMENT_STATUS_QUERY_KEY = 'CONTACT_LENS_PAYMENT_STATUS'

export interface ContactLensOrder extends Omit<ContactLensCart, 'items'> {
  id: number
  status: OpticalOrderStatus
  createdAt: string
  firstName?: string | null
  items: (ContactLensCartLine & { status: OpticalOrderStatus })[]
  prescriptionId?: number | null
  address?: OrderDeliveryAddress | null
  contact?: { phone?: string | null } | null
  rating?: number | null
  trackingUrl?: string | null
  isInvoiced?: boolean | null
}

const ORDERS = url<ContactLensOrder[]>`/eyewear/contact_lens/orders`
export const useContactLensOrdersQuery = query(() => ({
  key: [CONTACT_LENS_ORDERS_QUERY_KEY],
  get: ORDERS,
  shape: [
    {
      id: 'number',
      status: 'string',
      createdAt: 'string',
      // "Order again" would order the lens for one eye alone.
      items: wholeList({ ...lineShape, status: 'string' }),
      ...sumsShape,
    },
  ],
}))

export interface NewContactLensOrder {
  address: OrderDeliveryAddress
  contact: { phone: string }
  gender: string
  firstName: string
  lastName: string
  prescriptionId: number | ''
}

const changedByOrders = () => [
  [CONTACT_LENS_CART_QUERY_KEY],
  [CONTACT_LENS_ORDERS_QUERY_KEY],
  [EYEWEAR_ELIGIBILITY_QUERY_KEY],
]

/** It empties the cart, and takes from the allowance. */
export const useContactLensCreateOrderMutation = mutation({
  ifLost: 'callerAsks',
  send: ({ firstName, lastName, prescriptionId, address, ...order }: NewContactLensOrder, { api }) =>
    api.post<ContactLensOrder>('/eyewear/contact_lens/orders', {
      ...order,
      address: {
        recipient_name: address.recipientName,
        street: address.street,
        info: address.info,
        postal_code: address.postalCode,
        city: address.city,
        country: address.country,
      },
      first_name: firstName,
      last_name: lastName,
      prescription_id: prescriptionId,
    }),
  refresh: changedByOrders,
})

/** Only while it isn't paid. The allowance comes back. */
export const useContactLensCancelOrderMutation = mutation({
  ifLost: 'settled',
  send: ({ orderId }: { orderId: number }, { api }) =>
    sendAndCheck(
      () => api.post(url`/eyewear/contact_lens/orders/${orderId}/cancel`),
      async () =>
        (await api.get(ORDERS)).some(
          ({ id, status }) => isSameId(id, orderId) && status.startsWith('canceled'),
        ),
    ),
  refresh: changedByOrders,
  waits: true,
})

export const useContactLensUpdateOrderMutation = mutation({
  ifLost: 'again',
  send: ({ orderId, ...opinion }: { orderId: number; rating?: number; feedback: string }, { api }) =>
    api.patch(url`/eyewear/contact_lens/orders/${orderId}`, opinion),
  refresh: () => [[CONTACT_LENS_ORDERS_QUERY_KEY]],
  waits: true,
})

/** What the card sheet needs to take the money for an order. */
export interface ContactLensPaymentIntent {
  id: string
  customerId: string
  customerEphemeralKeySecret: string
  paymentIntentClientSecret: string
}

interface ToPay {
  orderId: number
  /** In cents. */
  amount: number
  userFullName: string
  userEmail: string
}

export const useCreateStripeIntentMutation = mutation({
  ifLost: 'again',
  send: ({ orderId, amount, userFullName, userEmail }: ToPay, { api }) => {
    Logger.info('💰 Stripe: Fetching payment intent')
    return api
      .post<ContactLensPaymentIntent>('/eyewear/contact_lens/stripe/intent', {
        order_id: orderId,
        amount,
        user_full_name: userFullName,
        user_email: userEmail,
        preferred_locales: [currentLanguage()],
      })
      .catch((error: Error) => {
        Logger.error(`useCreateStripeIntentMutation error: ${error.message}`, { error })
        throw error
      })
  },
})

/** `valid` once the insurer has the money. */
export const useContactLensPaymentStatusQuery = query((intentId: Id) => ({
  key: [CONTACT_LENS_PAYMENT_STATUS_QUERY_KEY, intentId],
  get: url<{ valid: boolean }>`/eyewear/contact_lens/stripe/status/${intentId}`,
  shape: { valid: 'boolean' },
  saved: false,
  onFailure: (error) => Logger.error('Error when retrieving Stripe payment status', { error }),
}))
