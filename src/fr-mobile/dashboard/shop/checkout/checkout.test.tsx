import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { storefrontCarts } from '@local-server/outside/storefront/carts'
import { withLocalServer } from '@test/server'
import { renderApp, screenSaying, testApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { shopifySdk } from '@/api-sdk/storefront/shopifySdk'
import { storage } from '@/foundation/storage'
import { unconfirmed } from '@/foundation/unconfirmed'
import { checkoutSheet } from '@/platform/checkoutSheet'
import { localOrigin } from '@/platform/settings'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { shop } from '../feature'
import { shopCheckout } from './feature'

const server = withLocalServer()
const STOREFRONT = '/outside/storefront/graphql'
const present = jest.spyOn(checkoutSheet, 'present')
beforeEach(() => present.mockReset().mockResolvedValue({}))

const sentTo = (path: string) => server.requests.filter((request) => request === `POST ${path}`).length
const codes = (cartId: string) => server.world.state(storefrontCarts).find(cartId)?.codes

/** Camille's cart with three boxes of magnesium and a tea: exactly 40 €. */
async function openCart(discountCode?: string) {
  server.signIn(101)
  const lines = [
    { merchandiseId: 'gid://shopify/ProductVariant/111', quantity: 3 },
    { merchandiseId: 'gid://shopify/ProductVariant/121', quantity: 1 },
  ]
  const { id } = (await shopifySdk.createCart({ languageCode: 'FR', lines }))!
  if (discountCode) await shopifySdk.setDiscount({ languageCode: 'FR', cartId: id, discountCode })
  storage.setString('member[101]:cart', id)
  openLater('ShopCartScreen')
  const others = { WellbeingCheckoutSuccess: screenSaying('Thanks'), KivoShopHelp: screenSaying('Help') }
  const { routes, texts } = shopCheckout
  await renderApp(testApp([shop, { texts, routes: { ...routes, ...others } }]))
  await screen.findByText('Pay for my order')
  return id
}

/** As the storefront's own page does. */
async function buy(cartId: string) {
  const body = JSON.stringify({ cartId })
  const paid = await fetch(`${localOrigin}/outside/storefront/pay`, { method: 'POST', body })
  return ((await paid.json()) as { orderId: string }).orderId
}

const press = async (name: string) => fireEvent.press(await screen.findByText(name))

test('a payment waits for the discount, tries it again after a failure, and counts once', async () => {
  const cartId = await openCart()
  await screen.findByText('Apply')
  server.fault({ path: STOREFRONT, status: 400, times: 1 })
  await press('Apply')
  await screen.findByText(/couldn’t be changed/)
  expect(codes(cartId)).toEqual([])

  present.mockImplementation(async (_, onPaid) => {
    expect(codes(cartId)).toEqual(['BAIES-40'])
    const orderId = await buy(cartId)
    onPaid(orderId)
    onPaid(orderId)
    return {}
  })
  await press('Pay for my order')
  await screen.findByText('Thanks')
  await waitFor(() => expect(sentTo('/gamification/purchases')).toBe(1))
  expect(sentTo('/shop/shopify_orders')).toBe(1)
  expect(storage.getString('member[101]:cart')).toBeNull()
})

test.each([{}, { error: 'The page broke' }])(
  'a page that ends with %j before it tells of the payment is no failure',
  async (end) => {
    const cartId = await openCart()
    present.mockImplementation(() => buy(cartId).then(() => end))
    await press('Pay for my order')
    await screen.findByText('Thanks')
    expect(screen.queryByText(/didn’t go through/)).toBeNull()
  },
)

test('a payment that the bank approves after its page was closed isn’t asked for again', async () => {
  const cartId = await openCart('BAIES-40')
  await press('Pay for my order')
  await waitFor(() => expect(present).toHaveBeenCalled())
  await buy(cartId)
  await press('Pay for my order')
  await screen.findByText('Thanks')
  await waitFor(() => expect(sentTo('/gamification/purchases')).toBe(1))
  expect(present).toHaveBeenCalledTimes(1)
})

test('the discount falls with the cart, and with berries that were spent elsewhere', async () => {
  const cartId = await openCart('BAIES-40')
  await screen.findByText('Your berries are in use')
  fireEvent.press(screen.getByLabelText('Remove Marine magnesium from the cart'))
  await waitFor(() => expect(codes(cartId)).toEqual(['BAIES-10']))
  await screen.findByText('€6.90')

  server.fault({ path: '/gamification/points', body: { count: 50 } })
  await press('Pay for my order')
  await screen.findByText(/discount has changed/)
  expect(codes(cartId)).toEqual(['BAIES-5'])
  expect(present).not.toHaveBeenCalled()
  await press('Pay for my order')
  await waitFor(() => expect(present).toHaveBeenCalled())
})

test('berries that have paid an order can’t pay another while the insurer hasn’t recorded the first', async () => {
  const first = { 'gid://shopify/Order/1': { paidAt: Date.now(), berries: 600 } }
  storage.setObject('member[101]:paid-orders', first)
  await openCart()
  await screen.findByText('that’s €0.40 off')
})

test('before berries cost the free delivery, the member reads what the order will cost', async () => {
  await openCart()
  await screen.findByText(/your order will cost €40.90 in all/)
  for (let step = 0; step < 3; step += 1) fireEvent.press(screen.getByLabelText('Fewer berries'))
  await screen.findByText(/your order will cost €41.20 in all/)
})

test('who has only looked at a number pays without berries, and who gives them up is shown the new total', async () => {
  const cartId = await openCart()
  fireEvent.press(await screen.findByLabelText('Fewer berries'))
  await press('Pay for my order')
  await waitFor(() => expect(present).toHaveBeenCalledTimes(1))
  expect(codes(cartId)).toEqual([])

  await press('Apply')
  await press('Change')
  fireEvent.press(screen.getByLabelText('Fewer berries'))
  await press('Pay for my order')
  await screen.findByText(/discount has changed/)
  expect(codes(cartId)).toEqual(['BAIES-39'])
  await press('Stop using them')
  await waitFor(() => expect(codes(cartId)).toEqual([]))
})

test('a code that the storefront takes without a discount is told', async () => {
  server.fault({ path: '/shop/shopify_discount', body: [{ amount: 1, code: 'RUN-OUT' }] })
  await openCart()
  await press('Apply')
  await screen.findByText(/no longer available/)
  await press('Pay for my order')
  await waitFor(() => expect(present).toHaveBeenCalled())
})

test('who can’t be offered a discount for now is told, and may ask again', async () => {
  server.fault({ path: '/shop/shopify_discount', status: 403, times: 1 })
  await openCart()
  await press('Try again')
  await screen.findByText('Apply')
})

test('a payment that is approved while another page covers the cart waits to be told in the shop', async () => {
  const cartId = await openCart()
  await press('Pay for my order')
  await waitFor(() => expect(present).toHaveBeenCalled())
  await act(async () => rootNavigation.navigate('KivoShopHelp'))
  await buy(cartId)
  await act(() => queryClient.invalidateQueries())
  await waitFor(() => expect(storage.getString('member[101]:cart')).toBeNull())
  await act(async () => rootNavigation.navigate('Dashboard'))
  expect(unconfirmed.read('shop-opened-cart', 101)).toBeDefined()
})
