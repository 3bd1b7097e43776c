import * as kit from '@stripe/stripe-react-native'
import { Logger } from '@/foundation/logger'
import { forgetMember } from '@/foundation/signOut'
import { lockGate } from '@/platform/lockGate'
import { payByBancontact } from './bancontact'
import { openStripePaymentSheet, openStripeSetupPaymentSheet } from './paymentSheet'

const customer = { customerId: 'cus_1', customerEphemeralKeySecret: 'ek_hidden' }
const intent = { ...customer, paymentIntentClientSecret: 'pi_hidden' }
const options = (publishableKey = 'pk_1') => ({
  account: { publishableKey, urlScheme: 'kivomobile://' },
  returnURL: 'kivomobile://back',
})

beforeEach(() => jest.clearAllMocks())

test('each sheet sets the kit up with its caller’s key and a bare scheme', async () => {
  await openStripePaymentSheet(intent, options('pk_1'))
  await openStripeSetupPaymentSheet({ ...customer, setupIntentClientSecret: 'seti' }, options('pk_2'))

  expect(jest.mocked(kit.initStripe).mock.calls).toMatchObject([
    [{ publishableKey: 'pk_1', urlScheme: 'kivomobile' }],
    [{ publishableKey: 'pk_2', urlScheme: 'kivomobile' }],
  ])
  expect(jest.mocked(kit.initPaymentSheet).mock.calls).toMatchObject([
    [{ ...intent, returnURL: 'kivomobile://back' }],
    [{ ...customer, setupIntentClientSecret: 'seti' }],
  ])
})

const payByBank = payByBancontact({ name: 'Lotte', email: 'lotte@example.test' })

test.each([
  ['card sheet', 'unlocks', openStripePaymentSheet, 'presentPaymentSheet', 1],
  ['card sheet', 'is signed out', openStripePaymentSheet, 'presentPaymentSheet', 0],
  ['bank’s page', 'unlocks', payByBank, 'confirmPayment', 1],
  ['bank’s page', 'is signed out', payByBank, 'confirmPayment', 0],
] as const)('the %s waits behind the lock, and the member %s', async (_page, way, open, step, times) => {
  lockGate.setClosed(true)
  const page = open(intent, options())
  await new Promise((resolve) => setImmediate(resolve))
  expect(kit[step]).not.toHaveBeenCalled()

  if (way === 'is signed out') await forgetMember()
  lockGate.setClosed(false)
  expect(await page).toBe('closed')
  expect(kit[step]).toHaveBeenCalledTimes(times)
})

test('a sign-out ends an open sheet, and the next member can open theirs', async () => {
  jest.mocked(kit.presentPaymentSheet).mockReturnValueOnce(new Promise(() => {}))
  const sheet = openStripePaymentSheet(intent, options())
  await new Promise((resolve) => setImmediate(resolve))
  await forgetMember()
  expect(await sheet).toBe('closed')
  await openStripePaymentSheet(intent, options())
  expect(kit.presentPaymentSheet).toHaveBeenCalledTimes(2)
})

const refusal = (code: string) => async () => ({ error: { code, message: 'No', intent } })

test.each([
  ['Succeeded', 'completed'],
  ['RequiresPaymentMethod', 'failed'],
] as const)('a payment that the kit calls failed and the card service %s is %s', async (status, outcome) => {
  jest.spyOn(Logger, 'error').mockImplementation(() => {})
  jest.mocked(kit.presentPaymentSheet).mockImplementationOnce(refusal('Failed') as never)
  jest.mocked(kit.retrievePaymentIntent).mockResolvedValueOnce({ paymentIntent: { status } } as never)
  expect(await openStripePaymentSheet(intent, options())).toBe(outcome)
})

test.each([
  ['presentPaymentSheet', async () => ({}), 'completed'],
  ['presentPaymentSheet', refusal('Canceled'), 'closed'],
  ['presentPaymentSheet', refusal('Failed'), 'failed'],
  ['initPaymentSheet', refusal('Failed'), 'failed'],
  ['initStripe', () => Promise.reject(new Error('No key')), 'failed'],
] as const)('%s, case %#: only a failure is logged, without secrets', async (step, answer, outcome) => {
  const log = jest.spyOn(Logger, 'error').mockImplementation(() => {})
  ;(kit[step] as jest.Mock).mockImplementationOnce(answer)

  expect(await openStripePaymentSheet(intent, options(step))).toBe(outcome)
  expect(log).toHaveBeenCalledTimes(outcome === 'failed' ? 1 : 0)
  expect(JSON.stringify(log.mock.calls)).not.toContain('hidden')
})
