import { isLost, isRefusal, UnexpectedAnswerError } from '@/api-sdk/core'
import { showToast } from '@/design-system'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useT } from '../../../typed'

/** The first try to order. */
export interface Attempt<NewOrder> {
  order: NewOrder
  /** The orders from before it. Any other was made here, even when its answer was lost. */
  formerIds: readonly number[]
}

interface Shop<Order, NewOrder> {
  /** All that the member has ordered. */
  orders: { refetch(): Promise<{ data?: Order[]; error: unknown }> }
  create(order: NewOrder): Promise<Order>
  attempt: Attempt<NewOrder> | undefined
  keepAttempt(attempt: Attempt<NewOrder> | undefined): void
  /** Leads on. An order that `isOutdated` holds what the member had chosen before they changed their mind. */
  onPlaced(order: Order, isOutdated: boolean): void
  /** What the member reads when it didn’t work. */
  explain(failure: unknown): string | Promise<string>
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other)

/** Makes one order, however often the member presses, and also when the answer is lost. */
export function usePlaceOnce<Order extends { id: number }, NewOrder>(shop: Shop<Order, NewOrder>) {
  const { orders, create, attempt, keepAttempt, onPlaced, explain } = shop
  const t = useT()
  const { guard, isSending, isDone } = useSendGuard({ onlyHere: true })

  async function readOrders() {
    const { data, error } = await orders.refetch()
    if (!data || error) throw error
    return data
  }

  /** What an earlier try has made, though its answer was lost. */
  async function findPlaced(former = attempt?.formerIds) {
    return former && (await readOrders()).find(({ id }) => !former.includes(id))
  }

  /** Gives the order, and whether it is that of an earlier try with other choices. */
  async function place(order: NewOrder): Promise<[Order, boolean]> {
    const hasChanged = attempt !== undefined && !isSame(attempt.order, order)
    const earlier = await findPlaced()
    if (earlier) return [earlier, hasChanged]
    const formerIds = attempt?.formerIds ?? (await readOrders()).map(({ id }) => id)
    keepAttempt({ order, formerIds })
    try {
      const placed: Partial<Order> | undefined = await create(order)
      // A gateway may answer in the shop's place.
      if (placed?.id === undefined) throw new UnexpectedAnswerError(['order'])
      return [placed as Order, false]
    } catch (failure) {
      const placed = await findPlaced(formerIds).catch(() => undefined)
      if (placed) return [placed, hasChanged && isRefusal(failure)]
      // A first try that was refused has made nothing, so an order that turns up later isn't its own.
      if (!attempt && !isLost(failure)) keepAttempt(undefined)
      throw failure
    }
  }

  const placeOrder = (order: NewOrder) =>
    guard(async () => {
      try {
        const [placed, isOutdated] = await place(order)
        if (isOutdated) showToast({ message: t('kivoShop:checkout.earlierOrderStands'), duration: 10_000 })
        onPlaced(placed, isOutdated)
        return DONE
      } catch (error) {
        return tellFailure(error, await explain(error))
      }
    })

  return { placeOrder, findPlaced, isOrdering: isSending || isDone === true }
}
