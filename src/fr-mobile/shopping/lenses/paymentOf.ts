import type { Id } from '@/api-sdk/core'

/** Names the payment of an order of lenses, wherever it is asked for or told. */
export const paymentOf = (orderId: Id) => `lens-order-${orderId}`
