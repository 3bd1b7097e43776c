import type { ShopCart } from '@/api-sdk/storefront/nodes'
import type { ShopMetadata } from '@/api-sdk/storefront/records'
import { toCents } from './price'

/** For products that cost so many cents. Without fees, it is free. */
export const deliveryFor = (cents: number, fees?: ShopMetadata['deliveryFees']) =>
  cents >= toCents(fees?.freeFrom ?? 0) ? 0 : toCents(fees?.fee ?? 0)

/** What a cart costs, in cents and before the storefront's checkout. */
export function cartSums(cart: ShopCart, fees?: ShopMetadata['deliveryFees']) {
  const total = (priceOf: (line: ShopCart['lines']['nodes'][number]) => string) =>
    cart.lines.nodes.reduce((sum, line) => sum + toCents(priceOf(line)) * line.quantity, 0)
  const lines = total(({ merchandise }) => merchandise.price.amount)
  const discount = (cart.discountAllocations ?? []).reduce(
    (sum, { discountedAmount }) => sum + toCents(discountedAmount.amount),
    0,
  )
  return {
    lines,
    /** At the prices that the brands recommend. */
    listed: total(({ merchandise }) => (merchandise.compareAtPrice ?? merchandise.price).amount),
    discount,
    delivery: deliveryFor(lines - discount, fees),
  }
}
