import { getBrand } from '@/api-sdk/storefront/mappers'
import type { ShopCartLine } from '@/api-sdk/storefront/nodes'

/** What one partner sends, in a parcel of its own. */
export interface ShopCartPart {
  /** In days. Missing for products whose brand can't be read. */
  deliveryEstimation?: [min: number, max: number]
  cartLines: ShopCartLine[]
}

export function getBrandFromCartLine({ merchandise }: ShopCartLine) {
  const node = merchandise.product.infos?.reference?.brand?.reference
  const brand = getBrand(node)
  return brand && { id: node?.id, ...brand }
}

/** In the order of their first lines. What no known partner sends comes last. */
export function partsOf(lines: readonly ShopCartLine[]): ShopCartPart[] {
  const parts = new Map<string, ShopCartPart>()
  const others: ShopCartLine[] = []
  for (const line of lines) {
    const brand = getBrandFromCartLine(line)
    if (!brand) others.push(line)
    else {
      const { supplierId, deliveryEstimation } = brand
      const part = parts.get(supplierId) ?? { deliveryEstimation, cartLines: [] }
      part.cartLines.push(line)
      parts.set(supplierId, part)
    }
  }
  return [...parts.values(), ...(others.length ? [{ cartLines: others }] : [])]
}
