import { useIsMutating } from '@tanstack/react-query'
import { useCallback } from 'react'
import { isLost, SessionEndedError, useCurrentUserId, type Id } from '@/api-sdk/core'
import { isSameOrder, useCreateShopifyOrder } from '@/api-sdk/fr/shop'
import { Logger } from '@/foundation/logger'
import { storage } from '@/foundation/storage'
import { useStoredObject } from '@/foundation/stored'
import { keyOfMember } from '@/shared/common-mobile/session/keptAtSignOut'
import { useSpendBerries } from './berries'

// The storefront sells, and the insurer only learns of an order from this phone. So an order is noted before it is
// sent, and stays noted until the insurer has it: through a lost answer, a restart and a sign-out. The berries that
// paid a part of it wait with it: they can be sent only once, so that is left until the insurer answers.

const WEEK = 7 * 24 * 3600 * 1000
const RECORDING = ['record-paid-order']

/** By the storefront's id. */
type Noted = Record<string, { paidAt: number; berries?: number }>

const keyOf = (userId: Id) => keyOfMember(userId, 'paid-orders')
const noted = (userId: Id) => storage.getObject<Noted>(keyOf(userId)) ?? {}

function note(userId: Id, orders: Noted) {
  storage.setObject(keyOf(userId), Object.keys(orders).length ? orders : undefined)
}

/** What the insurer hasn't recorded yet. */
export function useUnrecordedOrders() {
  const [orders = {}] = useStoredObject<Noted>(keyOf(useCurrentUserId() ?? ''))
  return Object.entries(orders).map(([id, { paidAt, berries = 0 }]) => ({ id, paidAt, berries }))
}

/** An order that the insurer doesn't have yet. It `isLate` once the first try to tell of it has failed. */
export function useUnrecordedOrder(orderId: string) {
  const order = useUnrecordedOrders().find(({ id }) => isSameOrder(id, orderId))
  const isFirstTry = ({ state }: { state: { failureCount: number } }) => state.failureCount === 0
  const isLate = useIsMutating({ mutationKey: RECORDING, predicate: isFirstTry }) === 0
  return order && { ...order, isLate }
}

/** Tells the insurer of an order that was paid, and of its berries. A second report of the same one changes nothing. */
export function useRecordOrder() {
  const userId = useCurrentUserId()
  const { mutateAsync } = useCreateShopifyOrder({
    mutationKey: RECORDING,
    retry: (failures, error) => failures < 5 && isLost(error),
    retryDelay: (failures) => 1000 * 2 ** failures,
  })
  const spendBerries = useSpendBerries()
  return useCallback(
    async (shopifyOrderId: string, berries?: number) => {
      if (userId === null) return
      const order = noted(userId)[shopifyOrderId] ?? { paidAt: Date.now(), berries }
      note(userId, { ...noted(userId), [shopifyOrderId]: order })
      let isRefused = false
      try {
        await mutateAsync({ shopifyOrderId })
      } catch (error) {
        // It is sent again at the member's next sign-in.
        if (error instanceof SessionEndedError) return
        Logger.error('Could not record a paid order', { error })
        if (isLost(error)) return
        isRefused = true
      }
      const { [shopifyOrderId]: left, ...others } = noted(userId)
      // The storefront's own word of the sale may reach the insurer later than ours, but not that much later.
      const isTriedAgain = isRefused && Date.now() - order.paidAt < WEEK
      note(userId, isTriedAgain ? { ...others, [shopifyOrderId]: { paidAt: order.paidAt } } : others)
      spendBerries(left?.berries)
    },
    [userId, mutateAsync, spendBerries],
  )
}
