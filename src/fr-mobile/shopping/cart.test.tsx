import { act, waitFor } from '@testing-library/react-native'
import { storefrontCarts } from '@local-server/outside/storefront/carts'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { authHelpers, SessionEndedError } from '@/api-sdk/core'
import { OutOfStockError } from '@/api-sdk/storefront/shopifySdk'
import { storage } from '@/foundation/storage'
import { keyOfMember } from '@/shared/common-mobile/session/keptAtSignOut'
import { countProducts, useAddCartLine, useCart, useUpdateCartLineQuantity } from './cart'

const server = withLocalServer()
const STOREFRONT = '/outside/storefront/graphql'
const magnesium = { merchandiseId: 'gid://shopify/ProductVariant/111', quantity: 1 }
const unknown = { merchandiseId: 'gid://shopify/ProductVariant/9', quantity: 1 }

/** How many products the storefront holds for Camille. */
const held = () =>
  server.world
    .state(storefrontCarts)
    .find(storage.getString(keyOfMember(101, 'cart')) ?? '')
    ?.lines.reduce((sum, { quantity }) => sum + quantity, 0)

const open = (as = 101) =>
  renderApiHook(server, () => ({ cart: useCart(), add: useAddCartLine().mutateAsync }), { as })

test('the first product makes a cart, and so does the first one after the storefront has lost it', async () => {
  const { result } = open()
  await act(() => result.current.add(magnesium))
  await act(() => Promise.all([result.current.add(magnesium), result.current.add(magnesium)]))
  expect(held()).toBe(3)
  await waitFor(() => expect(countProducts(result.current.cart.data)).toBe(3))

  await server.control('/storefront/lose-carts')
  await act(() => result.current.add(magnesium))
  expect(held()).toBe(1)
})

test('an addition whose answer is lost counts once, and the next one counts too', async () => {
  const { result } = open()
  await act(() => result.current.add(magnesium))
  server.fault({ path: STOREFRONT, cut: 'after', times: 1 })
  await act(() => result.current.add(magnesium))
  expect(held()).toBe(2)
  await act(() => result.current.add(magnesium))
  expect(held()).toBe(3)
})

test('a refused product leaves the cart as it was', async () => {
  const { result } = open()
  await act(() => result.current.add(magnesium))
  await act(() => expect(result.current.add(unknown)).rejects.toMatchObject({ status: 400 }))
  await waitFor(() => expect(countProducts(result.current.cart.data)).toBe(1))
})

test('whoever asks for more than there is hears of it, and the cart holds what there is', async () => {
  const useHooks = () => ({
    cart: useCart().data,
    add: useAddCartLine().mutateAsync,
    update: useUpdateCartLineQuantity().mutateAsync,
  })
  const { result } = renderApiHook(server, useHooks, { as: 101 })
  await act(() => result.current.add(magnesium))
  await waitFor(() => expect(countProducts(result.current.cart)).toBe(1))
  const id = result.current.cart?.lines.nodes[0]?.id ?? ''
  await server.control('/storefront/sold-out', { product: 11 })
  const tries = [
    () => result.current.add(magnesium),
    () => result.current.update({ line: { ...magnesium, id, quantity: 4 } }),
  ]
  for (const more of tries) await act(() => expect(more()).rejects.toBeInstanceOf(OutOfStockError))
  await waitFor(() => expect(countProducts(result.current.cart)).toBe(1))
})

test('an answer that comes after the sign-out reaches no other member', async () => {
  const { result } = open()
  server.fault({ path: STOREFRONT, hold: 'add' })
  const adding = result.current.add(magnesium)
  await waitFor(() => expect(server.requests).toContain(`POST ${STOREFRONT}`))
  act(() => authHelpers.logout())
  server.signIn(102)
  await server.control('/release/add')
  await expect(adding).rejects.toBeInstanceOf(SessionEndedError)
  expect(result.current.cart.data ?? null).toBeNull()
})
