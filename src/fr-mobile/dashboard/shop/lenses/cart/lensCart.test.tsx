import { act, waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import {
  useContactLensAddItemsToCartMutation,
  useContactLensCartQuery,
  useContactLensRemoveItemFromCartMutation,
  useContactLensUpdateCartItemQuantityMutation,
  useIsLensCartChanging,
} from '@/api-sdk/fr/contactLensCart'
import { useMemberCartAndRemainingForfait } from '../../../../shopping/lenses/prices'

const server = withLocalServer()
const rightEye = { sku: '8201/-1.75/8.6/14.2', type: 'right_eye', quantity: 1 } as const
/** The line of her left eye. */
const itemId = 8301
const quantityPath = (quantity: number) => `/eyewear/contact_lens/cart/items/${itemId}/quantity/${quantity}`

/** Margaux, with two boxes for her left eye at 24,90 € and an allowance of 100 €. */
async function openCart() {
  const { result, sdk } = renderApiHook(
    server,
    () => ({
      cart: useContactLensCartQuery().data,
      allowance: useMemberCartAndRemainingForfait(),
      isChanging: useIsLensCartChanging(),
      add: useContactLensAddItemsToCartMutation().mutateAsync,
      remove: useContactLensRemoveItemFromCartMutation().mutateAsync,
      update: useContactLensUpdateCartItemQuantityMutation().mutateAsync,
    }),
    { as: 143 },
  )
  await waitFor(() => expect(result.current.allowance.currentRemainingForfaitAmount).toBeDefined())
  const quantities = () => result.current.cart?.items.map(({ quantity }) => quantity)
  return { result, sdk, quantities }
}

test.each([
  ['to come', 142, 'toCome'],
  ['over', 154, 'over'],
  ['running', 143, undefined],
])('the allowance of a cover that is %s', async (_, as, expected) => {
  const { result } = renderApiHook(server, useMemberCartAndRemainingForfait, { as })
  await waitFor(() => expect(result.current.currentRemainingForfaitAmount).toBeDefined())
  await waitFor(() => expect(result.current.noAllowance).toBe(expected))
})

test('of quick changes the last one counts, also when an earlier one fails', async () => {
  const { result, quantities } = await openCart()
  server.fault({ path: quantityPath(5), status: 500, times: 1 })
  const { add, update } = result.current
  await act(async () => {
    const changes = [3, 5, 4].map((quantity) => update({ itemId, quantity }))
    await Promise.allSettled([...changes, add({ items: [rightEye] })])
  })
  await waitFor(() => expect(quantities()).toEqual([4, 1]))
  expect(result.current.cart).toMatchObject({ totalAmount: 12450, coveredAmount: 10000, outOfPocket: 2450 })
  expect(result.current.allowance.currentRemainingForfaitAmount).toBe(0)
})

test('the cart that answers a change counts its boxes, though their numbers come as texts', async () => {
  await server.control('/habits', { texts: true })
  const { result, quantities } = await openCart()
  await act(() => result.current.add({ items: [rightEye] }))
  expect(quantities()).toEqual([2, 1])
})

test('a change shows at once, is known to be on its way, and goes back when it fails', async () => {
  const { result, quantities } = await openCart()
  server.fault({ path: quantityPath(3), hold: 'change', status: 400, times: 1 })
  let change: Promise<unknown> | undefined
  act(() => void (change = result.current.update({ itemId, quantity: 3 }).catch(() => 'failed')))
  await waitFor(() => expect(quantities()).toEqual([3]))
  expect(result.current.isChanging).toBe(true)
  await server.control('/release/change')
  await act(async () => expect(await change).toBe('failed'))
  await waitFor(() => expect(quantities()).toEqual([2]))
  expect(result.current.isChanging).toBe(false)
})

test('a line that couldn’t be removed comes back beside what was added meanwhile', async () => {
  const { result, quantities } = await openCart()
  server.fault({ path: `/eyewear/contact_lens/cart/items/${itemId}`, status: 500, times: 1 })
  const { add, remove } = result.current
  await act(() => Promise.allSettled([remove({ itemId }), add({ items: [rightEye] })]))
  await waitFor(() => expect(quantities()).toEqual([2, 1]))
})

test('boxes whose answer was lost are found, but not taken for those of another phone', async () => {
  const { result, sdk, quantities } = await openCart()
  const path = '/eyewear/contact_lens/cart/items'
  await sdk.camelCaseApi.post(path, { items: [{ ...rightEye, type: 'left_eye' }] })
  const { add } = result.current
  server.fault({ path, cut: 'before', times: 1 })
  await act(() => expect(add({ items: [rightEye] })).rejects.toBeDefined())
  server.fault({ path, cut: 'after', times: 1 })
  await act(() => add({ items: [rightEye] }))
  expect(quantities()?.at(-1)).toBe(1)
})
