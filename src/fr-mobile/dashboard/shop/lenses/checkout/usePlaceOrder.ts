import { SessionEndedError } from '@/api-sdk/core'
import {
  useContactLensCreateOrderMutation,
  useContactLensOrdersQuery,
  type ContactLensOrder,
  type NewContactLensOrder,
} from '@/api-sdk/fr/contactLenses'
import { showToast } from '@/design-system'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { useT } from '../../../../typed'
import { useLensCheckout } from './context'

/** Makes one order of the cart, however often the member presses, and also when the answer is lost. */
export function usePlaceOrder(onPlaced: (order: ContactLensOrder) => void) {
  const t = useT()
  const orders = useContactLensOrdersQuery()
  const { mutateAsync: create } = useContactLensCreateOrderMutation()
  const { guard, isSending, isDone } = useSendGuard()
  const { checkout, updateCheckout } = useLensCheckout()

  async function readOrders() {
    const { data, error } = await orders.refetch()
    if (!data || error) throw error
    return data
  }

  /** What an earlier try has made, though its answer was lost. */
  async function findPlaced(former = checkout.formerOrderIds) {
    return former && (await readOrders()).find(({ id }) => !former.includes(id))
  }

  async function place(order: NewContactLensOrder) {
    const earlier = await findPlaced()
    if (earlier) return earlier
    const former = checkout.formerOrderIds ?? (await readOrders()).map(({ id }) => id)
    updateCheckout({ formerOrderIds: former })
    try {
      return await create(order)
    } catch (failure) {
      const placed = await findPlaced(former)
      if (!placed) throw failure
      return placed
    }
  }

  const placeOrder = (order: NewContactLensOrder) =>
    guard(async () => {
      try {
        onPlaced(await place(order))
        return DONE
      } catch (error) {
        if (error instanceof SessionEndedError) return undefined
        return showToast({
          variant: 'negative',
          message: t('contactLens:checkout.confirmation.defaultError'),
        })
      }
    })

  return { placeOrder, findPlaced, isOrdering: isSending || isDone === true }
}
