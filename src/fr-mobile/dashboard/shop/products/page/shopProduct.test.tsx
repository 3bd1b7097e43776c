import { act, fireEvent, screen } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, testApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { shopifySdk } from '@/api-sdk/storefront/shopifySdk'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { shop } from '../../feature'
import { shopProducts } from '../feature'
import { shopProductPage } from './feature'

const server = withLocalServer()
const { getProduct } = shopifySdk

/** From now on the tea comes only in these flavours. */
const leave = (...flavours: string[]) =>
  jest.spyOn(shopifySdk, 'getProduct').mockImplementation(async (asked) => {
    const { product } = await getProduct(asked)
    for (const variant of product?.variants.nodes ?? [])
      Object.assign(variant, { availableForSale: flavours.includes(variant.title) })
    return { product }
  })

test('the last flavour in stock has its name, and takes no other’s place unasked', async () => {
  server.signIn(101)
  openLater('ShopProductScreen', { productId: 'gid://shopify/Product/12' })
  await renderApp(testApp([shop, shopProducts, shopProductPage]))
  const flavour = await screen.findByRole('combobox', { name: 'Option' })
  expect(flavour).toHaveAccessibilityValue({ text: 'Verbena' })
  const add = await screen.findByRole('button', { name: 'Add to cart' })
  expect(add).toBeEnabled()

  leave('Lime blossom')
  await act(() => queryClient.invalidateQueries())
  await screen.findByText('This option is out of stock. Choose another.')
  expect(add).toBeDisabled()

  fireEvent.press(flavour)
  fireEvent.press(await screen.findByRole('option', { name: 'Lime blossom' }))
  expect(flavour).toHaveAccessibilityValue({ text: 'Lime blossom' })
  expect(add).toBeEnabled()
})

test('while nobody knows who may buy, the way to buy isn’t missing without a word', async () => {
  server.signIn(101)
  server.fault({ path: '/shop/eligibility', status: 400, times: 1 })
  openLater('ShopProductScreen', { productId: 'gid://shopify/Product/12' })
  await renderApp(testApp([shop, shopProducts, shopProductPage]))
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }))
  await screen.findByRole('button', { name: 'Add to cart' })
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull()
})

test.each([
  ['MERCHANDISE_NOT_APPLICABLE', 'Out of stock for now'],
  ['INVALID', 'The product may not have been added. Check your cart, then try again.'],
])('a product that the storefront refuses as %s: "%s"', async (code, words) => {
  server.signIn(101)
  openLater('ShopProductScreen', { productId: 'gid://shopify/Product/12' })
  await renderApp(testApp([shop, shopProducts, shopProductPage]))
  const add = await screen.findByRole('button', { name: 'Add to cart' })
  const written = { cart: null, userErrors: [{ code, field: ['lines'], message: '' }] }
  server.fault({ path: '/outside/storefront/graphql', times: 1, body: { data: { written } } })
  fireEvent.press(add)
  await screen.findByText(words)
})
