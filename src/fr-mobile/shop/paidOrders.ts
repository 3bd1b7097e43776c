import { useCallback } from 'react'
import { isApiError, isNetworkError, useCurrentUserId, type Id } from '@/api-sdk/core'
import { useCreateShopifyOrder } from '@/api-sdk/fr/shop'
import { Logger } from '@/foundation/logger'
import { storage } from '@/foundation/storage'
import { useStoredObject } from '@/foundation/stored'
import { keyOfMember } from '@/shared/common-mobile/session/keptAtSignOut'

// The storefront sells, and the insurer only learns of an order from this phone. So an order is noted before it is
// sent, and stays noted until the insurer has it: through a lost answer, a restart and a sign-out.

const keyOf = (userId: Id) => keyOfMember(userId, 'paid-orders')
const noted = (userId: Id) => storage.getObject<string[]>(keyOf(userId)) ?? []

function note(userId: Id, orderIds: string[]) {
  storage.setObject(keyOf(userId), orderIds.length ? orderIds : undefined)
}

/** The storefront's ids of what the insurer hasn't recorded yet. */
export const useUnrecordedOrders = () => useStoredObject<string[]>(keyOf(useCurrentUserId() ?? ''))[0] ?? []

const isWorthRepeating = (error: unknown) =>
  isNetworkError(error) || (isApiError(error) && error.status >= 500)

/** Tells the insurer of an order that was paid. A second report of the same one changes nothing. */
export function useRecordOrder() {
  const userId = useCurrentUserId()
  const { mutate } = useCreateShopifyOrder({
    retry: (failures, error) => failures < 5 && isWorthRepeating(error),
    retryDelay: (failures) => 1000 * 2 ** failures,
    onSuccess: (_, { shopifyOrderId }) => {
      if (userId !== null)
        note(
          userId,
          noted(userId).filter((id) => id !== shopifyOrderId),
        )
    },
    onError: (error) => Logger.error('Could not record a paid order', { error }),
  })
  return useCallback(
    (shopifyOrderId: string) => {
      if (userId === null) return
      if (!noted(userId).includes(shopifyOrderId)) note(userId, [...noted(userId), shopifyOrderId])
      mutate({ shopifyOrderId })
    },
    [userId, mutate],
  )
}
