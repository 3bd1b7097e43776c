import { act, waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useShopifyOrders } from '@/api-sdk/fr/shop'
import { shopifySdk } from '@/api-sdk/storefront/shopifySdk'
import { Logger } from '@/foundation/logger'
import { storage } from '@/foundation/storage'
import { localOrigin } from '@/platform/settings'
import { useRecordOrder, useUnrecordedOrder } from './paidOrders'
import { UnrecordedOrders } from './UnrecordedOrders'

const server = withLocalServer()
const SEND = 'POST /shop/shopify_orders'
const BERRIES = 'POST /gamification/purchases'
const sent = (what = SEND) => server.requests.filter((request) => request === what).length
const unrecorded = () => Object.keys(storage.getObject<object>('member[101]:paid-orders') ?? {})

/** Buys a box of magnesium, and gives what the storefront calls the order. */
async function buy() {
  const lines = [{ merchandiseId: 'gid://shopify/ProductVariant/111', quantity: 1 }]
  const cart = await shopifySdk.createCart({ languageCode: 'FR', lines })
  const body = JSON.stringify({ cartId: cart!.id })
  const paid = await fetch(`${localOrigin}/outside/storefront/pay`, { method: 'POST', body })
  return ((await paid.json()) as { orderId: string }).orderId
}

/** As a start of the app would: it sends what is still noted. */
function start(as: number, orderId = '') {
  function useStart() {
    UnrecordedOrders()
    return { record: useRecordOrder(), order: useUnrecordedOrder(orderId), list: useShopifyOrders().data }
  }
  return renderApiHook(server, useStart, { as })
}

beforeEach(() => {
  jest.spyOn(Logger, 'error').mockImplementation()
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] })
})
afterEach(() => jest.useRealTimers())

test.each([
  ['an answer that was lost', { cut: 'after' as const }],
  ['a server that fails for a moment', { status: 503 }],
])('%s: the order is sent again and heads the list once', async (_, fault) => {
  const id = await buy()
  const { result } = start(101, id)
  server.fault({ path: '/shop/shopify_orders', method: 'POST', times: 4, ...fault })
  act(() => void [result.current.record(id), result.current.record(id)])
  expect(result.current.order?.isLate).toBe(false)
  await waitFor(() => expect(result.current.order?.isLate).toBe(true))
  await waitFor(() => expect(result.current.order).toBeUndefined())
  await waitFor(() => expect(result.current.list?.filter((order) => order.id === id)).toHaveLength(1))
  expect(unrecorded()).toEqual([])
})

test('what could not be sent waits for its own member: through a restart, a sign-out and somebody else', async () => {
  const id = await buy()
  server.offline = true
  const first = start(101, id)
  await act(async () => {
    const recording = first.result.current.record(id, 100)
    await jest.advanceTimersByTimeAsync(60_000)
    await recording
  })
  // Each of six tries leaves twice.
  expect(sent()).toBe(12)
  expect(first.result.current.order?.isLate).toBe(true)
  // The next member signs in between two tries.
  act(() => void first.result.current.record(id))
  await waitFor(() => expect(sent()).toBe(14))
  first.unmount()

  const other = start(102)
  server.offline = false
  await act(() => jest.advanceTimersByTimeAsync(60_000))
  await waitFor(() => expect(other.result.current.list).toEqual([]))
  expect([sent(), sent(BERRIES)]).toEqual([14, 0])
  other.unmount()

  // Nobody can tell whether these berries have been taken off, so they are never sent again.
  server.fault({ path: '/gamification/purchases', cut: 'before' })
  const again = start(101, id)
  await waitFor(() => expect(again.result.current.list?.some((order) => order.id === id)).toBe(true))
  expect(unrecorded()).toEqual([])
  await act(() => jest.advanceTimersByTimeAsync(60_000))
  await act(() => again.result.current.record(id))
  expect(sent(BERRIES)).toBe(1)
})

test('an order that is refused is tried at each start for a week, then no more', async () => {
  const id = 'gid://shopify/Order/1'
  const { result } = start(101, id)
  await act(() => result.current.record(id))
  expect([sent(), unrecorded()]).toEqual([1, [id]])

  jest.setSystemTime(Date.now() + 8 * 24 * 3_600_000)
  const { result: later } = start(101, id)
  await waitFor(() => expect(later.current.order).toBeUndefined())
  expect([sent(), unrecorded()]).toEqual([2, []])
})
