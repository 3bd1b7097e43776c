import { forgetMember } from '@/foundation/signOut'
import { checkoutSheet } from './checkoutSheet'
import { lockGate } from './lockGate'

const mockListeners = new Map<string, (event: unknown) => void>()
const mockDismiss = jest.fn()
const mockPresent = jest.fn()
jest.mock('@shopify/checkout-sheet-kit', () => ({
  ColorScheme: {},
  ShopifyCheckoutSheet: class {
    addEventListener(name: string, listener: (event: unknown) => void) {
      mockListeners.set(name, listener)
      return { remove: () => mockListeners.delete(name) }
    }
    present = mockPresent
    dismiss = mockDismiss
    invalidate() {}
  },
}))

const tell = (name: string, event?: object) => mockListeners.get(name)?.(event)

test('who pays after the page has recovered from an error is heard, also without an order’s id', async () => {
  const onPaid = jest.fn()
  const closed = checkoutSheet.present('https://shop', onPaid)
  await new Promise(setImmediate)
  tell('error', { message: 'The page broke', recoverable: true })
  tell('completed', { orderDetails: { id: '' } })
  expect(onPaid).toHaveBeenCalledWith(undefined)
  tell('close')
  expect(await closed).toEqual({})
  expect(mockListeners.size).toBe(0)
})

test('a page that can’t recover closes with its error', async () => {
  const closed = checkoutSheet.present('https://shop', jest.fn())
  await new Promise(setImmediate)
  tell('error', { message: 'The page broke', recoverable: true })
  tell('error', { message: 'It broke again', recoverable: true })
  expect(await closed).toEqual({ error: 'It broke again' })
  expect(mockDismiss).toHaveBeenCalled()
  expect(mockListeners.size).toBe(0)
})

test.each([
  ['is open', false],
  ['waits behind the lock', true],
])('a sign-out ends a checkout that %s, and the next member pays for themselves', async (_, isLocked) => {
  mockPresent.mockClear()
  mockDismiss.mockClear()
  const [former, next] = [jest.fn(), jest.fn()]
  lockGate.setClosed(isLocked)
  void checkoutSheet.present('https://shop/former', former)
  await new Promise(setImmediate)
  await forgetMember()
  lockGate.setClosed(false)
  expect(mockPresent).toHaveBeenCalledTimes(isLocked ? 0 : 1)
  expect(mockDismiss.mock.calls.length).toBeGreaterThanOrEqual(mockPresent.mock.calls.length)
  expect(mockListeners.size).toBe(0)

  void checkoutSheet.present('https://shop/next', next)
  await new Promise(setImmediate)
  tell('completed', { orderDetails: { id: '2' } })
  expect(next).toHaveBeenCalledWith('2')
  expect(former).not.toHaveBeenCalled()
})
