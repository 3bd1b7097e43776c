import * as kit from '@stripe/stripe-react-native'
import { ApiError } from '@/api-sdk/core'
import { takePayment } from './takePayment'

const account = { publishableKey: 'pk', urlScheme: 'kivomobile://' }
const createIntent = jest.fn(async () => ({
  customerId: 'cus_1',
  customerEphemeralKeySecret: 'ek',
  paymentIntentClientSecret: 'pi_1',
}))
const prepare = jest.fn(async () => {})
const pay = (amount = 5000) =>
  takePayment({
    purpose: 'premium-1',
    amount,
    prepare,
    createIntent,
    account,
    returnURL: 'kivomobile://back',
  })

const answers = (status: string | undefined) =>
  jest
    .mocked(kit.retrievePaymentIntent)
    .mockResolvedValueOnce((status ? { paymentIntent: { status } } : { error: {} }) as never)

// The first try is closed while the bank still shows its page. What the card service says next decides.
test.each([
  ['was approved meanwhile', 'Succeeded', 5000, 'completed', 1, 1],
  ['is being decided', 'Processing', 5000, 'unknown', 1, 1],
  ['can’t be asked after', undefined, 5000, 'unknown', 1, 1],
  ['still waits at the bank: it goes on', 'RequiresAction', 5000, 'closed', 1, 2],
  ['waits at the bank, but for another sum', 'RequiresAction', 7000, 'atBank', 1, 1],
  ['was given up', 'RequiresPaymentMethod', 5000, 'closed', 2, 2],
])('a second try, when the first %s', async (_, status, amount, outcome, intents, sheets) => {
  jest.clearAllMocks()
  answers('RequiresAction')
  expect(await pay()).toBe('closed')
  answers(status)
  expect(await pay(amount)).toBe(outcome)
  expect(createIntent).toHaveBeenCalledTimes(intents)
  expect(kit.presentPaymentSheet).toHaveBeenCalledTimes(sheets)
  expect(prepare).toHaveBeenCalledTimes(sheets)
})

test('one that waits at the bank goes on for an hour, and a new one begins an hour after its last try', async () => {
  jest.clearAllMocks()
  jest
    .mocked(kit.retrievePaymentIntent)
    .mockResolvedValue({ paymentIntent: { status: 'RequiresAction' } } as never)
  const start = Date.now()
  const now = jest.spyOn(Date, 'now')
  const outcomes = []
  for (const minutes of [0, 40, 59, 61, 118, 120]) {
    now.mockReturnValue(start + minutes * 60_000)
    outcomes.push(await pay(9000))
  }
  // Its sheet no longer opens after an hour, but what the third try asked of the bank can still be approved.
  expect(outcomes).toEqual(['closed', 'closed', 'closed', 'atBank', 'atBank', 'closed'])
  expect(createIntent).toHaveBeenCalledTimes(2)
})

test('one that the bank still decides, begun on another phone, isn’t told as a refusal', async () => {
  jest.clearAllMocks()
  createIntent.mockRejectedValueOnce(new ApiError(409))
  expect(await pay(3000)).toBe('atBank')
  expect(kit.presentPaymentSheet).not.toHaveBeenCalled()
})
