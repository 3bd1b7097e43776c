import { isLost, isRefusal, UnexpectedAnswerError } from '@/api-sdk/core'
import type { OpticalOrderStatus } from '@/api-sdk/fr/eyewear'
import { showToast } from '@/design-system'
import { unconfirmed } from '@/foundation/unconfirmed'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { standingOf } from '../../../shopping/optics/statusInfo'
import { useT } from '../../../typed'

/**
 * Under this name the memory of unconfirmed things holds the last try of each purchase. It outlasts its flow and a restart,
 * or the same would be ordered again in the next one.
 */
const TRY = 'optics-order'
/** In days. */
const LONGEST_WAIT = 1

interface Attempt {
  /** All that was chosen, and for whom. */
  order: string
  /** The orders from before it. Any other was made here, even when its answer was lost. */
  formerIds: readonly number[]
}

interface Placed {
  id: number
  status: OpticalOrderStatus
}

interface Shop<Order, NewOrder> {
  /** What is bought. Another purchase is no change of mind. */
  purchase: string
  /** All that the member has ordered, and that could be this purchase. */
  orders: { refetch(): Promise<{ data?: Order[]; error: unknown }> }
  create(order: NewOrder): Promise<Order>
  /** Leads on. An order that `isOutdated` holds what the member had chosen before they changed their mind. */
  onPlaced(order: Order, isOutdated: boolean): void
  /** What the member reads when it didn’t work. */
  explain(failure: unknown): string | Promise<string>
}

/** Makes one order, however often the member presses, and also when the answer is lost. */
export function usePlaceOnce<Order extends Placed, NewOrder>({
  purchase,
  orders,
  create,
  onPlaced,
  explain,
}: Shop<Order, NewOrder>) {
  const t = useT()
  const { guard, isSending, isDone } = useSendGuard({ onlyHere: true })

  const readAttempt = () => JSON.parse(String(unconfirmed.read(TRY, purchase) ?? null)) as Attempt | null
  const settle = () => unconfirmed.settle(TRY, purchase)

  async function readOrders() {
    const { data, error } = await orders.refetch()
    if (!data || error) throw error
    return data
  }

  /** What an earlier try has made, though its answer was lost. It is found once, unless it was cancelled meanwhile. */
  async function findPlaced(former = readAttempt()?.formerIds) {
    const isOurs = ({ id, status }: Order) => !former?.includes(id) && standingOf(status).title !== 'canceled'
    const placed = former && (await readOrders()).find(isOurs)
    if (placed) settle()
    return placed
  }

  /** Gives the order, and whether it is that of an earlier try with other choices. */
  async function place(wanted: NewOrder): Promise<[Order, boolean]> {
    const attempt = readAttempt()
    const order = JSON.stringify(wanted)
    const hasChanged = attempt !== null && attempt.order !== order
    const earlier = await findPlaced()
    if (earlier) return [earlier, hasChanged]
    const formerIds = attempt?.formerIds ?? (await readOrders()).map(({ id }) => id)
    unconfirmed.note(TRY, purchase, JSON.stringify({ order, formerIds } satisfies Attempt), LONGEST_WAIT)
    try {
      const placed: Partial<Order> | undefined = await create(wanted)
      // A gateway may answer in the shop's place.
      if (placed?.id === undefined) throw new UnexpectedAnswerError(['order'])
      settle()
      return [placed as Order, false]
    } catch (failure) {
      const placed = await findPlaced(formerIds).catch(() => undefined)
      if (placed) return [placed, hasChanged && isRefusal(failure)]
      // A first try that was refused has made nothing, so an order that turns up later isn't its own.
      if (!attempt && !isLost(failure)) settle()
      throw failure
    }
  }

  function leadOn(placed: Order, isOutdated: boolean) {
    if (isOutdated) showToast({ message: t('kivoShop:checkout.earlierOrderStands'), duration: 10_000 })
    onPlaced(placed, isOutdated)
  }

  /** Leads on to what an earlier try has made. Gives whether there is such an order. */
  async function openPlaced() {
    const placed = await findPlaced().catch(() => undefined)
    if (placed) leadOn(placed, true)
    return placed !== undefined
  }

  const placeOrder = (order: NewOrder) =>
    guard(async () => {
      try {
        leadOn(...(await place(order)))
        return DONE
      } catch (error) {
        return tellFailure(error, await explain(error))
      }
    })

  return { placeOrder, openPlaced, isOrdering: isSending || isDone === true }
}
