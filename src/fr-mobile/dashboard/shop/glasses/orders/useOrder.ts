import { isSameId, type Id } from '@/api-sdk/core'
import { useEyewearOrdersQuery, type EyewearOrder } from '@/api-sdk/fr/glassesOrders'

/** The member has this frame already, so its picture doesn't say that it is out of stock. */
const asOrdered = (order: EyewearOrder): EyewearOrder => ({
  ...order,
  frame: { ...order.frame, status: 'available' },
})

/** An order, also of a child's glasses. The insurer has no request for one alone, so it is looked up in the list. */
export function useOrder(orderId: Id) {
  const orders = useEyewearOrdersQuery({ withKids: true, refetchOnMount: 'always' })
  const order = orders.data?.find(({ id }) => isSameId(id, orderId))
  return { orders, order: order && asOrdered(order) }
}
