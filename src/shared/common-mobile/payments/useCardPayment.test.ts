import * as kit from '@stripe/stripe-react-native'
import { act, renderHook } from '@testing-library/react-native'
import { Logger } from '@/foundation/logger'
import { forgetMember } from '@/foundation/signOut'
import { appState } from '@/platform/appState'
import { useCardPayment, useWasPaid } from './useCardPayment'

const payment = {
  amount: 5000,
  account: { publishableKey: 'pk', urlScheme: 'kivomobile://' },
  returnURL: 'kivomobile://back',
  createIntent: jest.fn(async () => ({
    customerId: 'cus_1',
    customerEphemeralKeySecret: 'ek',
    paymentIntentClientSecret: 'pi_1',
  })),
}
const onPaid = jest.fn()
const open = (owed: number, isInFront = () => true, dueSince?: number) =>
  renderHook(
    ({ sum }: { sum: number }) =>
      useCardPayment({ purpose: 'debt-1', owed: sum, dueSince }, onPaid, isInFront),
    { initialProps: { sum: owed } },
  )
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))
const theCardServiceSays = (status: string | undefined) =>
  jest
    .mocked(kit.retrievePaymentIntent)
    .mockResolvedValue((status ? { paymentIntent: { status } } : { error: {} }) as never)

beforeEach(async () => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  jest.spyOn(Logger, 'error').mockImplementation(() => {})
  jest.mocked(kit.presentPaymentSheet).mockResolvedValue({ error: { code: 'Failed' } } as never)
  await forgetMember()
})

test('an unknown end is asked after for as long as it takes, also after a restart; then the debt waits for the server', async () => {
  theCardServiceSays(undefined)
  let isClosed = false
  const before = open(11_500, () => !isClosed)
  void before.result.current.pay(payment)
  await pass(90)
  expect(before.result.current).toMatchObject({ isBusy: true, notice: 'unknown' })
  isClosed = true
  before.unmount()

  const after = open(11_500)
  await pass(5)
  expect(after.result.current).toMatchObject({ isBusy: true, notice: 'unknown' })
  theCardServiceSays('Succeeded')
  await pass(5)
  expect(onPaid).toHaveBeenCalledTimes(1)
  expect(after.result.current).toMatchObject({ isBusy: false, notice: undefined, isAwaited: true })
  await act(() => after.result.current.pay(payment))
  expect(payment.createIntent).toHaveBeenCalledTimes(1)

  after.rerender({ sum: 6500 })
  expect(after.result.current.isAwaited).toBe(false)
  after.rerender({ sum: 11_500 })
  expect(after.result.current.isAwaited).toBe(false)
})

test.each([
  ['the bank refuses after a while', 'Processing', 'RequiresPaymentMethod', 'failed'],
  ['the card service comes back, and nothing was paid', undefined, 'RequiresPaymentMethod', 'failed'],
])('%s: the member can pay again', async (_, first, then, notice) => {
  theCardServiceSays(first)
  const { result } = open(5000)
  void result.current.pay(payment)
  await pass(5)
  theCardServiceSays(then)
  await pass(5)
  expect(result.current).toMatchObject({ isBusy: false, notice, isAwaited: false })
})

test('a press counts at once when the page opens on a payment that waits at the bank, which then goes on', async () => {
  theCardServiceSays('RequiresAction')
  const before = open(5000)
  await act(() => before.result.current.pay(payment))
  before.unmount()

  const answer = { paymentIntent: { status: 'RequiresAction' } } as never
  jest
    .mocked(kit.retrievePaymentIntent)
    .mockImplementation(() => new Promise((resolve) => setTimeout(() => resolve(answer), 1000)))
  const { result } = open(5000)
  await pass(1.5)
  void result.current.pay(payment)
  await pass(3)
  expect(kit.presentPaymentSheet).toHaveBeenCalledTimes(2)
  expect(payment.createIntent).toHaveBeenCalledTimes(1)
})

test('while the bank could still take another sum for the same debt, no second payment begins', async () => {
  theCardServiceSays('RequiresAction')
  const { result } = open(5000)
  await act(() => result.current.pay(payment))
  await act(() => result.current.pay({ ...payment, amount: 2000 }))
  expect(result.current.notice).toBe('atBank')
  expect(payment.createIntent).toHaveBeenCalledTimes(1)
  theCardServiceSays('RequiresPaymentMethod')
  await act(() => result.current.pay({ ...payment, amount: 2000 }))
  expect(payment.createIntent).toHaveBeenCalledTimes(2)
})

test.each([true, false])(
  'a payment that was approved outside the app doesn’t stand for a later debt, page opened anew: %s',
  async (isAnew) => {
    theCardServiceSays('RequiresAction')
    let page = open(5000)
    await act(() => page.result.current.pay(payment))
    theCardServiceSays('Succeeded')
    jest.setSystemTime(Date.now() + 2 * 3600 * 1000)
    if (isAnew) {
      page.unmount()
      page = open(3000)
    } else page.rerender({ sum: 3000 })
    await pass(1)
    expect(page.result.current).toMatchObject({ isBusy: false, isAwaited: false })
    expect(onPaid).not.toHaveBeenCalled()
    await act(() => page.result.current.pay(payment))
    expect(payment.createIntent).toHaveBeenCalledTimes(2)
  },
)

test.each([
  ['whose answer was lost', { error: { code: 'Canceled' } }],
  ['that the server wasn’t asked about since', {}],
])('a payment %s doesn’t stand for a debt of the same sum that came after it', async (_, answer) => {
  jest.mocked(kit.presentPaymentSheet).mockResolvedValue(answer as never)
  theCardServiceSays('error' in answer ? 'RequiresAction' : 'Succeeded')
  const before = open(5000)
  await act(() => before.result.current.pay(payment))
  before.unmount()

  theCardServiceSays('Succeeded')
  jest.setSystemTime(Date.now() + 5 * 24 * 3600 * 1000)
  const { result } = open(5000, () => true, Date.now() - 24 * 3600 * 1000)
  await pass(1)
  expect(result.current).toMatchObject({ isBusy: false, isAwaited: false })
  await act(() => result.current.pay(payment))
  expect(payment.createIntent).toHaveBeenCalledTimes(2)
})

test.each([
  ['stays away', 0, true],
  ['comes back', 2000, false],
])('the notice of a paid debt %s once the server names %i cents', async (_, owed, wasPaid) => {
  jest.mocked(kit.presentPaymentSheet).mockResolvedValue({} as never)
  theCardServiceSays('Succeeded')
  const page = open(5000)
  await act(() => page.result.current.pay(payment))
  const notice = renderHook(() => useWasPaid()('debt-1'))
  expect(notice.result.current).toBe(true)
  page.rerender({ sum: owed })
  expect(notice.result.current).toBe(wasPaid)
})

test('whoever looks at the screen learns of the payment, also when its button went with the debt', async () => {
  theCardServiceSays(undefined)
  const { result, unmount } = open(5000)
  void result.current.pay(payment)
  await pass(5)
  unmount()
  theCardServiceSays('Succeeded')
  await pass(90)
  expect(onPaid).toHaveBeenCalledTimes(1)
})

test('a payment that was made before a sign-out, and is learned of after it, leaves no trace', async () => {
  theCardServiceSays('Processing')
  const { result, unmount } = open(5000)
  void result.current.pay(payment)
  await pass(1)
  await forgetMember()
  unmount()
  theCardServiceSays('Succeeded')
  await pass(10)
  expect(open(5000).result.current.isAwaited).toBe(false)
})

test('a payment that the bank’s own app approves is learned of when the member comes back from there', async () => {
  const onReturn = jest.spyOn(appState, 'onReturn')
  theCardServiceSays('RequiresAction')
  const { result } = open(5000)
  await act(() => result.current.pay(payment))
  expect(result.current.isAwaited).toBe(false)
  theCardServiceSays('Succeeded')
  await act(async () => onReturn.mock.lastCall?.[0](30_000))
  await pass(1)
  expect(onPaid).toHaveBeenCalledTimes(1)
  expect(result.current.isAwaited).toBe(true)
})
