import type { ShopifyOrder, ShopifyOrderLine } from '@/api-sdk/fr/shop'

type Supplier = NonNullable<NonNullable<ShopifyOrderLine['product']['brand']>['supplier']>

/** What is sent together. */
export interface ShopOrderPart {
  supplier?: Supplier
  /** The shipment, once it has left. */
  fulfillment?: ShopifyOrder['fulfillments'][number]
  lineItems: ShopifyOrderLine[]
}

/** Each supplier sends a parcel of its own, or several. What has no supplier comes last. */
export function orderParts({ lineItems, fulfillments }: Pick<ShopifyOrder, 'lineItems' | 'fulfillments'>) {
  const parts: ShopOrderPart[] = []
  const others: ShopOrderPart = { lineItems: [] }
  for (const line of lineItems ?? []) {
    const supplier = line.product.brand?.supplier
    const fulfillment = fulfillments.find(({ lineItemsIds }) => lineItemsIds.includes(line.id))
    const same = supplier
      ? parts.find((part) => part.supplier?.id === supplier.id && part.fulfillment?.id === fulfillment?.id)
      : others
    if (same) same.lineItems.push(line)
    else parts.push({ supplier: supplier ?? undefined, fulfillment, lineItems: [line] })
  }
  return others.lineItems.length ? [...parts, others] : parts
}
