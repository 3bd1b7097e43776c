import { useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useIsRouteFocused } from '@/design-system/screen/surroundings'
import { unconfirmed, useUnconfirmed } from '@/foundation/unconfirmed'
import { useSpendBerries } from '../../../shopping/berries'
import { resetCart, useCart, useCartId } from '../../../shopping/cart'
import { useRecordOrder } from '../../../shopping/paidOrders'
import { useFrNavigation } from '../../../typed'

/** Under this name the memory of unconfirmed things holds the cart whose checkout was opened last, after its berries. */
const OPENED = 'shop-opened-cart'
/** In days. The storefront keeps an unpaid cart for longer. */
const LONGEST_APPROVAL = 1

/**
 * All that follows a payment, once. The storefront's page can take the money without a word: it breaks, the line is lost,
 * the phone ends the app, or the bank approves after it was closed. But the storefront forgets a cart that was paid, so a
 * member whose cart has gone since its checkout was opened gets the same thanks, from the page that is in front: none tells
 * it while the storefront's own is open.
 */
export function usePaidCart({ isPaying = false } = {}) {
  const navigation = useFrNavigation()
  const cache = useQueryClient()
  const userId = useCurrentUserId() ?? ''
  const recordOrder = useRecordOrder()
  const spendBerries = useSpendBerries()

  /** Gives whether it hadn't been told before. The note of the order comes before all that can be made up for. */
  function complete({ cartId, orderId }: { cartId?: string; orderId?: string }) {
    const opened = unconfirmed.read(OPENED, userId)
    if (opened === undefined) return false
    unconfirmed.settle(OPENED, userId)
    const berries = parseInt(String(opened), 10)
    if (orderId) void recordOrder(orderId, berries)
    else spendBerries(berries)
    if (cartId) resetCart(cache, userId, cartId)
    navigation.navigate('WellbeingCheckoutSuccess', { orderId })
    return true
  }

  const presentId = useCartId()
  const opened = useUnconfirmed(OPENED, userId)
  const isKnown = useCart().data !== undefined
  // A product that was added since has made a new cart.
  const isGone = isKnown && opened !== undefined && String(opened).split(' ')[1] !== presentId
  // A page that is covered may close before the member is back, and the thanks with it.
  const mayTell = useIsRouteFocused() && !isPaying
  const completeUnseen = useEffectEvent(() => complete({}))
  useEffect(() => {
    if (isGone && mayTell) completeUnseen()
  }, [isGone, mayTell])

  return {
    noteOpened: (berries = 0) =>
      unconfirmed.note(OPENED, userId, `${berries} ${presentId}`, LONGEST_APPROVAL),
    complete,
  }
}
