import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { unconfirmed, useUnconfirmed } from '@/foundation/unconfirmed'
import { useSpendBerries } from '../../../shopping/berries'
import { resetCart, useCart } from '../../../shopping/cart'
import { useRecordOrder } from '../../../shopping/paidOrders'
import { useFrNavigation } from '../../../typed'

/** Under this name the memory of unconfirmed things holds the berries on the cart whose checkout was opened last. */
const OPENED = 'shop-checkout'
/** In days. The storefront keeps an unpaid cart for longer. */
const LONGEST_APPROVAL = 1

/**
 * All that follows a payment, once. The storefront's page can take the money without a word: it breaks, the line is lost,
 * the phone ends the app, or the bank approves after it was closed. But the storefront forgets a cart that was paid, so a
 * member whose cart has gone since its checkout was opened gets the same thanks, from whichever page `mayTell`: none may
 * while the storefront's own is open.
 */
export function usePaidCart({ mayTell }: { mayTell: boolean }) {
  const navigation = useFrNavigation()
  const cache = useQueryClient()
  const userId = useCurrentUserId() ?? ''
  const recordOrder = useRecordOrder()
  const spendBerries = useSpendBerries()

  /** Gives whether it hadn't been told before. The note of the order comes before all that can be made up for. */
  function complete({ cartId, orderId }: { cartId?: string; orderId?: string }) {
    const berries = unconfirmed.read(OPENED, userId)
    if (berries === undefined) return false
    unconfirmed.settle(OPENED, userId)
    if (orderId) void recordOrder(orderId, Number(berries))
    else spendBerries(Number(berries))
    if (cartId) resetCart(cache, userId, cartId)
    navigation.navigate('WellbeingCheckoutSuccess', { orderId })
    return true
  }

  const wasOpened = useUnconfirmed(OPENED, userId) !== undefined
  const isGone = useCart().data === null && wasOpened && mayTell
  const completeUnseen = useEffectEvent(() => complete({}))
  useEffect(() => {
    if (isGone) completeUnseen()
  }, [isGone])

  return {
    noteOpened: (berries = 0) => unconfirmed.note(OPENED, userId, berries, LONGEST_APPROVAL),
    complete,
  }
}
