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

  async function place(order: NewContactLensOrder) {
    formerIds.current ??= (await readOrders()).map(({ id }) => id)
    try {
      return await create(order)
    } catch (failure) {
      // It may have arrived all the same.
      const made = (await readOrders()).find(({ id }) => !formerIds.current?.includes(id))
      if (!made) throw failure
      return made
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

  return { placeOrder, isOrdering: isSending || isDone === true }
}
