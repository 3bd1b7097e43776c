import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'

interface Shop<Order, NewOrder> {
  /** All that the member has ordered. */
  orders: { refetch(): Promise<{ data?: Order[]; error: unknown }> }
  create(order: NewOrder): Promise<Order>
  /** The orders from before the first try. Any other was made here, even when its answer was lost. */
  formerOrderIds: readonly number[] | undefined
  keepFormerOrderIds(ids: readonly number[]): void
  onPlaced(order: Order): void
  /** What the member reads when it didn’t work. */
  explain(failure: unknown): string | Promise<string>
}

/** Makes one order, however often the member presses, and also when the answer is lost. */
export function usePlaceOnce<Order extends { id: number }, NewOrder>(shop: Shop<Order, NewOrder>) {
  const { orders, create, formerOrderIds, keepFormerOrderIds, onPlaced, explain } = shop
  const { guard, isSending, isDone } = useSendGuard()

  async function readOrders() {
    const { data, error } = await orders.refetch()
    if (!data || error) throw error
    return data
  }

  /** What an earlier try has made, though its answer was lost. */
  async function findPlaced(former = formerOrderIds) {
    return former && (await readOrders()).find(({ id }) => !former.includes(id))
  }

  async function place(order: NewOrder) {
    const earlier = await findPlaced()
    if (earlier) return earlier
    const former = formerOrderIds ?? (await readOrders()).map(({ id }) => id)
    keepFormerOrderIds(former)
    try {
      return await create(order)
    } catch (failure) {
      const placed = await findPlaced(former).catch(() => undefined)
      if (!placed) throw failure
      return placed
    }
  }

  const placeOrder = (order: NewOrder) =>
    guard(async () => {
      try {
        onPlaced(await place(order))
        return DONE
      } catch (error) {
        return tellFailure(error, await explain(error))
      }
    })

  return { placeOrder, findPlaced, isOrdering: isSending || isDone === true }
}
