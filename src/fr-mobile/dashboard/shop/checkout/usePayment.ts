import { useInvalidateQueryResource } from '@/api-sdk/core'
import type { ShopCart } from '@/api-sdk/storefront/nodes'
import { showToast } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { useSendGuard } from '@/foundation/useSendGuard'
import { checkoutSheet } from '@/platform/checkoutSheet'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { codesOn, useCart, useCartApplyDiscount } from '../../../shopping/cart'
import { cartSums } from '../../../shopping/cartSums'
import { toCents } from '../../../shopping/price'
import { useFrNavigation, useT } from '../../../typed'
import { berriesOn, codeFor } from './discount'
import type { Discount } from './useDiscount'
import { usePaidCart } from './usePaidCart'
import { useTellFailure } from './useTellFailure'

const sumOf = ({ cost }: ShopCart) => toCents(cost.totalAmount.amount)

/** A smaller discount than on the screen, and so a higher price. */
const isDearer = (seen: ShopCart, now: ShopCart) =>
  sumOf(now) > sumOf(seen) && cartSums(now).discount < cartSums(seen).discount

/** Leads a cart to the storefront's checkout. Call it where it stays once the cart is paid and gone. */
export function usePayment() {
  const t = useT()
  const navigation = useFrNavigation()
  const { trackEvent } = useTracking()
  const { refetch: readCart } = useCart()
  const { mutateAsync: settle } = useCartApplyDiscount()
  const tellFailure = useTellFailure('checkoutFailed')
  const refresh = useInvalidateQueryResource()
  const { guard, isSending } = useSendGuard({ onlyHere: true })
  const { noteOpened, complete } = usePaidCart({ isPaying: isSending })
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
    noteOpened(berries)
    const { error } = await checkoutSheet.present(cart.checkoutUrl, (orderId) => {
      if (complete({ cartId: cart.id, orderId }))
        trackEvent({ name: 'shop_complete_checkout', properties: { ...purchase, berries } })
    })
    if (error) Logger.error('Shopify checkout error', { message: error })
    else trackEvent({ name: 'shop_close_checkout', properties: purchase })
    // One that was paid has gone, though the page may have broken before it said so.
    const { data: left, error: unread } = await readCart()
    if (!error || left === null) return
    if (unread) throw unread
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
