// What the insurer itself knows of the shop. Products and carts are the storefront's (`api-sdk/storefront`).
import { mutation, orElse, query, url, wholeList } from '../core'

export const SHOP_ELIGIBILITY_KEY = 'shopEligibility'
export const SHOPIFY_DISCOUNTS_QUERY_KEY = 'shopifyDiscounts'
export const SHOPIFY_ORDERS_QUERY_KEY = 'shopifyOrders'

export const useShopEligibility = query(() => ({
  key: [SHOP_ELIGIBILITY_KEY],
  /** `canAccessJourney`: the member may use the wellbeing store. */
  get: url<{ canAccessJourney: boolean }>`/shop/eligibility`,
  shape: { canAccessJourney: 'boolean' },
}))

/** A ready-made discount of the storefront. Berries buy one of the same value. */
export interface ShopifyDiscount {
  /** In euros, in steps of 0.1. */
  amount: number
  code: string
}

export const useShopifyDiscounts = query(() => ({
  key: [SHOPIFY_DISCOUNTS_QUERY_KEY],
  get: url<ShopifyDiscount[]>`/shop/shopify_discount`,
  shape: [{ amount: 'number', code: 'string' }],
}))

type Amount = number | string | { amount: number | string; currencyCode?: string | null }

export interface ShopifyOrderLine {
  id: string
  quantity: number
  product: {
    title: string
    subtitle?: string | null
    variantsCount: number
    brand?: {
      name: string
      supplier?: { id: string; deliveryEstimation?: [min: number, max: number] | null } | null
    } | null
  }
  variant?: { title?: string | null; price?: number | null } | null
  image?: { url: string } | null
}

export interface ShopifyOrder {
  /** A path, such as "gid://shopify/Order/5501": only its last segment tells orders apart. */
  id: string
  createdAt: string
  cancelledAt?: string | null
  currencyCode?: string | null
  lineItems?: ShopifyOrderLine[] | null
  /** The parcels that have left. */
  fulfillments: { id: string; lineItemsIds: string[] }[]
  shippingAddress?: {
    name: string
    address1: string
    address2?: string | null
    zip?: string | null
    city?: string | null
    country?: string | null
    phone?: string | null
  } | null
  subtotalPrice?: Amount | null
  totalShippingPrice?: Amount | null
  totalPrice?: Amount | null
  totalRefunded?: { amount: number | string; currencyCode?: string | null } | null
}

export const lastSegment = (path: string) => path.replace(/\/+$/, '').split('/').pop()

/** A link brings the bare number of what the storefront names by a path. */
export const isSameOrder = (id: string, other: string) => lastSegment(id) === lastSegment(other)

/** In the server's order, which needn't be by date. What somebody bought for their health stays off the disk. */
export const useShopifyOrders = query(() => ({
  key: [SHOPIFY_ORDERS_QUERY_KEY],
  get: url<ShopifyOrder[]>`/shop/shopify_orders`,
  shape: [
    {
      id: 'string',
      createdAt: 'string',
      'currencyCode?': 'string',
      fulfillments: orElse([{ id: 'string', lineItemsIds: orElse(['string'], []) }], []),
      'lineItems?': [
        {
          id: 'string',
          quantity: 'number',
          product: {
            title: 'string',
            variantsCount: orElse('number', 1),
            'brand?': orElse(
              { name: 'string', 'supplier?': { id: 'string', 'deliveryEstimation?': wholeList('number') } },
              null,
            ),
          },
          'variant?': { 'title?': 'string', 'price?': 'number' },
        },
      ],
    },
  ],
  saved: false,
}))

/** The order was paid at the storefront. Telling of it again changes nothing. */
export const useCreateShopifyOrder = mutation({
  ifLost: 'again',
  send: ({ shopifyOrderId }: { shopifyOrderId: string }, { api }) =>
    api.post('/shop/shopify_orders', { shopify_order_id: shopifyOrderId }),
  refresh: () => [[SHOPIFY_ORDERS_QUERY_KEY]],
})
