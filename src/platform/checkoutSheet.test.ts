import { checkoutSheet } from './checkoutSheet'

const mockListeners = new Map<string, (event: unknown) => void>()
const mockDismiss = jest.fn()
jest.mock('@shopify/checkout-sheet-kit', () => ({
  ColorScheme: {},
  ShopifyCheckoutSheet: class {
    addEventListener(name: string, listener: (event: unknown) => void) {
      mockListeners.set(name, listener)
      return { remove: () => mockListeners.delete(name) }
    }
    present() {}
    dismiss = mockDismiss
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
