import { useQueryClient } from '@tanstack/react-query'
import { useCurrentUserId, useInvalidateQueryResource } from '@/api-sdk/core'
import type { ShopCart } from '@/api-sdk/storefront/nodes'
import { showToast } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { useSendGuard } from '@/foundation/useSendGuard'
import { checkoutSheet } from '@/platform/checkoutSheet'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useSpendBerries } from '../../../shopping/berries'
import { codesOn, isSold, resetCart, useCartApplyDiscount } from '../../../shopping/cart'
import { cartSums } from '../../../shopping/cartSums'
import { useRecordOrder } from '../../../shopping/paidOrders'
import { toCents } from '../../../shopping/price'
import { useFrNavigation, useT } from '../../../typed'
import { berriesOn, codeFor } from './discount'
import type { Discount } from './useDiscount'
import { useTellFailure } from './useTellFailure'

const sumOf = ({ cost }: ShopCart) => toCents(cost.totalAmount.amount)

/** A smaller discount than on the screen, and so a higher price. */
const isDearer = (seen: ShopCart, now: ShopCart) =>
  sumOf(now) > sumOf(seen) && cartSums(now).discount < cartSums(seen).discount

/** Leads a cart to the storefront's checkout, and does all that follows a payment. */
export function usePayment() {
  const t = useT()
  const navigation = useFrNavigation()
  const { trackEvent } = useTracking()
  const cache = useQueryClient()
  const userId = useCurrentUserId()
  const { mutateAsync: settle } = useCartApplyDiscount()
  const recordOrder = useRecordOrder()
  const spendBerries = useSpendBerries()
  const tellFailure = useTellFailure('checkoutFailed')
  const refresh = useInvalidateQueryResource()
  const { guard, isSending } = useSendGuard({ onlyHere: true })
  const tell = (message: string) => showToast({ variant: 'negative', message })

  /** The cart with the discount that belongs on it, once every change before is through. */
  async function prepare({ offer, unmet, askAgain, forget }: Discount) {
    let latestOffer = offer
    const cart = await settle({
      async codeFor(latest) {
        if (!codesOn(latest).length && unmet === undefined) return undefined
        latestOffer = await askAgain()
        return codeFor(latest, latestOffer, unmet)
      },
    })
    forget()
    return cart && { cart, berries: latestOffer.berries && berriesOn(cart, latestOffer) }
  }

  async function present(cart: ShopCart, berries: number | undefined) {
    if (!cart.checkoutUrl) return
    const purchase = {
      cartItems: cart.lines.nodes.map(({ merchandise, quantity }) => ({
        id: merchandise.id,
        quantity,
        name: merchandise.title,
      })),
      amount: Number(cart.cost.totalAmount.amount),
    }
    let isPaid = false

    /** The note of the order comes before all that can be made up for. */
    function complete(orderId: string | undefined) {
      if (isPaid || userId === null) return
      isPaid = true
      trackEvent({ name: 'shop_complete_checkout', properties: { ...purchase, berries } })
      if (orderId) void recordOrder(orderId, berries)
      else spendBerries(berries)
      resetCart(cache, userId, cart.id)
      navigation.navigate('WellbeingCheckoutSuccess', { orderId })
    }

    const { error } = await checkoutSheet.present(cart.checkoutUrl, complete)
    if (error) Logger.error('Shopify checkout error', { message: error })
    else trackEvent({ name: 'shop_close_checkout', properties: purchase })
    if (isPaid) return
    // The page can break, or be closed, after it has taken the money and before it says so.
    if (await isSold(cart.id)) return complete(undefined)
    if (!error) return
    tell(t('shop:shopCartScreen.checkoutFailed'))
    // A product may have been sold out meanwhile, which its line then says.
    void refresh('shopify')
  }

  const pay = (seen: ShopCart, discount: Discount) =>
    guard(async () => {
      if (!seen.checkoutUrl) return
      trackEvent({ name: 'button_clicked', properties: { name: 'shop_checkout' } })
      try {
        const ready = await prepare(discount)
        // The member may have gone on meanwhile, or the storefront has lost the cart.
        if (!ready?.cart.lines.nodes.length || !navigation.isFocused()) return
        if (discount.unmet && !ready.berries) return discount.tellRefusal()
        if (isDearer(seen, ready.cart)) return tell(t('shop:shopCartScreen.dearer'))
        await present(ready.cart, ready.berries)
      } catch (error) {
        tellFailure(error)
      }
    })

  return { pay, isPaying: isSending }
}
