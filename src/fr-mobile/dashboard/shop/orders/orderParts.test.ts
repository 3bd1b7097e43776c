import type { ShopifyOrder, ShopifyOrderLine } from '@/api-sdk/fr/shop'
import { orderParts } from './orderParts'

const line = (id: string, supplierId?: string): ShopifyOrderLine => ({
  id,
  quantity: 1,
  product: {
    title: id,
    variantsCount: 1,
    brand: { name: 'Brand', supplier: supplierId ? { id: supplierId } : null },
  },
  variant: { title: id, price: 1 },
})
const parcel = (id: string, ...lineItemsIds: string[]) => ({ id, lineItemsIds })

test.each<[string, ShopifyOrderLine[], ShopifyOrder['fulfillments'], string[]]>([
  ['what is still to leave', [line('a', 's'), line('b', 't'), line('c', 's')], [], ['a c', 'b']],
  ['one shipment', [line('a', 's'), line('b', 's')], [parcel('f', 'a', 'b')], ['a b']],
  ['two shipments', [line('a', 's'), line('b', 's')], [parcel('f', 'a'), parcel('g', 'b')], ['a', 'b']],
  [
    'a line that two shipments name',
    [line('a', 's'), line('b', 's')],
    [parcel('f', 'a', 'b'), parcel('g', 'b')],
    ['a b'],
  ],
  ['nobody known who sends it', [line('a'), line('b', 's'), line('c')], [parcel('f', 'a')], ['b', 'a c']],
])('%s', (_, lineItems, fulfillments, parts) => {
  const found = orderParts({ lineItems, fulfillments })
  expect(found.map((part) => part.lineItems.map(({ id }) => id).join(' '))).toEqual(parts)
})
