import { isSameId, type Id } from '@/api-sdk/core'
import { useEyewearOrdersQuery } from '@/api-sdk/fr/glasses'

/** An order, also of a child's glasses. The insurer has no request for one alone, so it is looked up in the list. */
export function useOrder(orderId: Id) {
  const orders = useEyewearOrdersQuery({ withKids: true, refetchOnMount: 'always' })
  return { orders, order: orders.data?.find(({ id }) => isSameId(id, orderId)) }
}
