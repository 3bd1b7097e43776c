import type { ShopCart } from '@/api-sdk/storefront/nodes'
import type { ShopMetadata } from '@/api-sdk/storefront/records'
import { toCents } from './price'

/** What a cart costs, in cents and before the storefront's checkout. Without fees, delivery is free. */
export function cartSums(cart: ShopCart, fees?: ShopMetadata['deliveryFees']) {
  const total = (priceOf: (line: ShopCart['lines']['nodes'][number]) => string) =>
    cart.lines.nodes.reduce((sum, line) => sum + toCents(priceOf(line)) * line.quantity, 0)
  const lines = total(({ merchandise }) => merchandise.price.amount)
  const discount = (cart.discountAllocations ?? []).reduce(
    (sum, { discountedAmount }) => sum + toCents(discountedAmount.amount),
    0,
  )
  const isFree = lines - discount >= toCents(fees?.freeFrom ?? 0)
  return {
    lines,
    /** At the prices that the brands recommend. */
    listed: total(({ merchandise }) => (merchandise.compareAtPrice ?? merchandise.price).amount),
    discount,
    delivery: isFree ? 0 : toCents(fees?.fee ?? 0),
  }
}
