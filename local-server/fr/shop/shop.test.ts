import { withLocalServer } from '@test/server'
import { shopifySdk } from '@/api-sdk/storefront/shopifySdk'

const local = withLocalServer()
const languageCode = 'FR'

const variant = (id: number, quantity = 1) => ({
  merchandiseId: `gid://shopify/ProductVariant/${id}`,
  quantity,
})
async function newCart(...lines: ReturnType<typeof variant>[]) {
  const cart = await shopifySdk.createCart({ languageCode, lines })
  if (!cart) throw new Error('The storefront gave no cart')
  return { ...cart, cartId: cart.id, languageCode } as const
}

async function send(path: string, body?: object, memberId?: number) {
  const account = local.world.accounts.find(({ id }) => id === memberId)
  const response = await fetch(`http://local${path}`, {
    method: body ? 'POST' : 'GET',
    headers: account && { Authorization: `Bearer ${local.world.openSession(account).token}` },
    body: body && JSON.stringify(body),
  })
  return { status: response.status, answer: response.status === 204 ? undefined : await response.json() }
}
const pay = (cartId: string) => send('/outside/storefront/pay', { cartId })
const record = (shopify_order_id: string, memberId: number) =>
  send('/api/shop/shopify_orders', { shopify_order_id }, memberId)

test('a cart is sold once, and its order is recorded once, for one buyer', async () => {
  const { cartId } = await newCart(variant(111, 2), variant(222))
  await shopifySdk.setDiscount({ cartId, languageCode, discountCode: 'BAIES-64' })
  const { orderId } = (await pay(cartId)).answer
  expect((await pay(cartId)).status).toBe(409)
  expect(await shopifySdk.getCart({ cartId, languageCode })).toBeNull()

  expect((await record('gid://shopify/Order/1', 101)).status).toBe(400)
  expect((await record(orderId, 101)).status).toBe(204)
  expect((await record(orderId, 101)).status).toBe(204)
  expect((await record(orderId, 140)).status).toBe(403)
  const { answer: orders } = await send('/api/shop/shopify_orders', undefined, 101)
  expect(orders.filter(({ id }: { id: string }) => id === orderId)).toEqual([
    expect.objectContaining({ subtotal_price: '60.00', total_shipping_price: '0.00', total_price: '60.00' }),
  ])
})

test('an order that names its buyer is nobody else’s', async () => {
  const { cartId } = await newCart(variant(111))
  const email = local.world.accounts.find(({ id }) => id === 140)?.email
  await shopifySdk.updateCartBuyerIdentity({ cartId, languageCode, buyerIdentity: { email } })
  const { orderId } = (await pay(cartId)).answer
  expect((await record(orderId, 101)).status).toBe(403)
  expect((await record(orderId, 140)).status).toBe(204)
})

test('a refused change leaves the cart as it was', async () => {
  const [cart, other] = [await newCart(variant(111), variant(121)), await newCart(variant(111))]
  await local.control('/storefront/sold-out', { product: 12 })
  const [, tea] = cart.lines.nodes
  const foreign = other.lines.nodes[0]?.id ?? ''

  const refused = [
    shopifySdk.addCartLine({ ...cart, line: { merchandiseId: 'gid://shopify/Product/111', quantity: 1 } }),
    shopifySdk.addCartLine({ ...cart, line: variant(111, -1) }),
    shopifySdk.updateCartLineQuantity({ ...cart, line: { ...variant(111, 2), id: foreign } }),
    shopifySdk.removeCartLine({ ...cart, lineId: foreign }),
  ]
  for (const change of refused) await expect(change).rejects.toMatchObject({ status: 400 })
  // What is sold out is no error: there is just none of it, or no more.
  await shopifySdk.addCartLine({ ...cart, line: variant(122) })
  await shopifySdk.updateCartLineQuantity({ ...cart, line: { ...variant(121, 2), id: tea?.id ?? '' } })
  expect((await shopifySdk.getCart(cart))?.lines).toEqual(cart.lines)

  // What is no longer sold can't be paid, but taken out.
  expect((await pay(cart.cartId)).status).toBe(409)
  await shopifySdk.removeCartLine({ ...cart, lineId: tea?.id ?? '' })
  expect((await pay(cart.cartId)).status).toBe(200)
})

test('only who has the shop gets its discounts', async () => {
  await local.control('/fr/members/102/switches/no-shop')
  const ask = async (id: number) => (await send('/api/shop/shopify_discount', undefined, id)).status
  expect([await ask(101), await ask(102), await ask(171)]).toEqual([200, 403, 403])
})

test('berries pay for an order as far as they go', async () => {
  const shop = '1e59536c-2538-4e9c-8526-7f1cc885b4c1'
  const buy = async (item_id: string, points?: number) =>
    (await send('/api/gamification/purchases', { item_id, points }, 101)).status
  expect([await buy(shop), await buy(shop, 641), await buy('st-3', 10), await buy(shop, 640)]).toEqual([
    400, 400, 400, 204,
  ])
  const { answer } = await send('/api/gamification/points?only_collected=true', undefined, 101)
  expect(answer).toEqual({ count: 0 })
})

test('a large shop lists its products as it does a small one’s', async () => {
  await local.control('/storefront/many-products', { count: 500 })
  const { collections } = await shopifySdk.getCollections({ languageCode })
  expect(collections?.nodes.flatMap(({ products }) => products.nodes)).toHaveLength(504)
  expect(await newCart(variant(10_499))).toMatchObject({ cost: { totalAmount: { amount: '14.5' } } })
})
