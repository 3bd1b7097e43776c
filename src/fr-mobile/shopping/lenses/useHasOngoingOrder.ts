import { useContactLensOrdersQuery } from '@/api-sdk/fr/contactLensOrders'
import { isOngoing } from '@/api-sdk/fr/eyewear'
import { useStatusOf } from './useStatusOf'

/** Whether the opticians still work on an order, which holds up the next. Nothing while nobody knows. */
export function useHasOngoingOrder({ enabled = true } = {}) {
  const orders = useContactLensOrdersQuery({ enabled })
  const statusOf = useStatusOf()
  return { orders, hasOngoingOrder: orders.data?.some((order) => isOngoing(statusOf(order))) }
}
