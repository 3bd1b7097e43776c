import { useRef } from 'react'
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

/** Makes one order of the cart, however often the member presses, and also when the answer is lost. */
export function usePlaceOrder(onPlaced: (order: ContactLensOrder) => void) {
  const t = useT()
  const orders = useContactLensOrdersQuery()
  const { mutateAsync: create } = useContactLensCreateOrderMutation()
  const { guard, isSending, isDone } = useSendGuard()
  /** The orders from before the first try. */
  const formerIds = useRef<number[]>(undefined)

  async function readOrders() {
    const { data, error } = await orders.refetch()
    if (!data || error) throw error
    return data
  }

  /** What an earlier try has made, though its answer was lost. */
  async function findPlaced() {
    const former = formerIds.current
    return former && (await readOrders()).find(({ id }) => !former.includes(id))
  }

  async function place(order: NewContactLensOrder) {
    formerIds.current ??= (await readOrders()).map(({ id }) => id)
    try {
      return await create(order)
    } catch (failure) {
      const placed = await findPlaced()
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
