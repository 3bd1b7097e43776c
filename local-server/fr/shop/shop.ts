import type { Context } from 'hono'
import { z } from 'zod'
import type { ShopifyOrder } from '../../../src/api-sdk/fr/shop'
import { answer, body, day, found, refuse } from '../../http'
import { discounts, storefrontCarts, type SoldOrder } from '../../outside/storefront/carts'
import { storefrontStock } from '../../outside/storefront/stock'
import type { Area } from '../../world'
import { frMembers } from '../members'

const LUMEN = 501
const orderBody = z.strictObject({ shopify_order_id: z.string().min(1) })

type Language = 'fr' | 'en'
interface RecordedOrder extends SoldOrder {
  buyer: number
  cancelledAt?: string
  /** Lines that have left, each with its parcel. */
  parcels: { id: string; lineItemsIds: string[] }[]
}

const camilles = (
  own: Partial<RecordedOrder> & Pick<RecordedOrder, 'id' | 'soldAt' | 'lines'>,
): RecordedOrder => ({
  buyer: 101,
  subtotal: 0,
  discount: 0,
  delivery: 0,
  parcels: [],
  ...own,
})

const sampleOrders = (): RecordedOrder[] => [
  camilles({
    id: 'gid://shopify/Order/5501',
    soldAt: `${day(-20)}T09:30:00Z`,
    subtotal: 66.4,
    lines: [
      { id: 'li-1', variantId: 111, quantity: 2 },
      { id: 'li-2', variantId: 221, quantity: 1 },
    ],
    parcels: [{ id: 'f-1', lineItemsIds: ['li-1'] }],
  }),
  camilles({
    id: 'gid://shopify/Order/5502',
    soldAt: `${day(-60)}T18:00:00Z`,
    cancelledAt: `${day(-59)}T08:00:00Z`,
    subtotal: 7.9,
    delivery: 4.9,
    lines: [{ id: 'li-3', variantId: 121, quantity: 1 }],
  }),
]

const euros = (amount: number) => amount.toFixed(2)

/**
 * What the insurer knows of the shop: who may use it, the discounts, and the orders that were paid at the storefront.
 * The switch "no-shop" takes the shop away from a member.
 */
export const frShop: Area = (world) => {
  const members = world.state(frMembers)
  const carts = world.state(storefrontCarts)
  const stock = world.state(storefrontStock)
  const orders = sampleOrders()
  const excluded = new Set<number>()

  const mayUse = (c: Context) => {
    const me = members.me(c)
    return members.coverOf(me)?.contract.id === LUMEN && !excluded.has(me.user.id)
  }

  function lineItem({ id, variantId, quantity }: SoldOrder['lines'][number], language: Language, page: URL) {
    const { product, variant } = found(stock.variant(variantId))
    const picture = variant.picture ?? product.pictures[0]
    return {
      id,
      quantity,
      product: {
        title: product.title[language],
        subtitle: product.subtitle[language],
        variantsCount: product.variants.length,
        brand: { name: product.brand.name, supplier: product.brand.supplier },
      },
      variant: {
        title: typeof variant.title === 'string' ? variant.title : variant.title[language],
        price: variant.price,
      },
      image: { url: new URL(`/outside/media/${picture}.svg`, page).href },
    }
  }

  function show(order: RecordedOrder, c: Context): ShopifyOrder {
    const { user } = members.me(c)
    const language = c.req.header('X-APP-LOCALE')?.startsWith('en') ? 'en' : 'fr'
    const total = order.subtotal - order.discount + order.delivery
    return {
      id: order.id,
      createdAt: order.soldAt,
      cancelledAt: order.cancelledAt ?? null,
      currencyCode: 'EUR',
      lineItems: order.lines.map((line) => lineItem(line, language, new URL(c.req.url))),
      fulfillments: order.parcels,
      shippingAddress: {
        name: `${user.firstName} ${user.lastName}`,
        address1: user.address?.street ?? '12 rue des Teinturiers',
        address2: '',
        zip: user.address?.postalCode ?? '69007',
        city: user.address?.city ?? 'Lyon',
        country: 'France',
        phone: '',
      },
      subtotalPrice: euros(order.subtotal - order.discount),
      totalShippingPrice: euros(order.delivery),
      totalPrice: euros(total),
      totalRefunded: order.cancelledAt ? { amount: euros(total), currencyCode: 'EUR' } : null,
    }
  }

  world.local.post('/fr/members/:userId/switches/no-shop', (c) => {
    excluded.add(Number(c.req.param('userId')))
    return c.json({})
  })

  world.api
    .get('/shop/eligibility', (c) => answer({ canAccessJourney: mayUse(c) }))
    .get('/shop/shopify_discount', (c) => {
      if (!mayUse(c)) refuse(403, 403, 'NO_SHOP')
      return answer(discounts)
    })
    .get('/shop/shopify_orders', (c) => {
      const { id } = members.me(c).user
      return answer(orders.filter(({ buyer }) => buyer === id).map((order) => show(order, c)))
    })
    .post('/shop/shopify_orders', async (c) => {
      const { id: buyer, email } = members.me(c).user
      const { shopify_order_id } = await body(c, orderBody)
      const recorded = orders.find(({ id }) => id === shopify_order_id)
      if (recorded && recorded.buyer !== buyer) refuse(403, 403, 'NOT_YOUR_ORDER')
      if (!recorded) {
        const sold = carts.sold.find(({ id }) => id === shopify_order_id)
        if (!sold) refuse(400, 400, 'ORDER_NOT_PAID')
        // Also for a member who has lost the shop since: what was paid is theirs.
        if (sold.email && sold.email !== email) refuse(403, 403, 'NOT_YOUR_ORDER')
        orders.push({ ...sold, buyer, parcels: [] })
      }
      return answer({})
    })
}
