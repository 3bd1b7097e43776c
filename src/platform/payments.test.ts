import * as kit from '@stripe/stripe-react-native'
import { forgetMember } from '@/foundation/signOut'
import { payments } from './payments'

const accountOf = (publishableKey: string) => ({ publishableKey, urlScheme: 'kivomobile://' })
const readState = (key: string) => payments.readState(accountOf(key), `${key}_secret`)
const rest = () => new Promise((resolve) => setImmediate(resolve))

let keyInKit: string
beforeEach(() => {
  jest
    .mocked(kit.initStripe)
    .mockImplementation(async ({ publishableKey }) => void (keyInKit = publishableKey))
  // Each account knows its own payments alone.
  jest.mocked(kit.retrievePaymentIntent).mockImplementation(async (secret) => {
    const isKnown = secret.startsWith(keyInKit)
    const answer = isKnown
      ? { paymentIntent: { status: 'Succeeded' } }
      : { error: { type: 'invalid_request_error', stripeErrorCode: 'resource_missing' } }
    return answer as never
  })
})

test('payments of two accounts that are asked after at once are both found paid', async () => {
  expect(await Promise.all(['clinic', 'premium', 'clinic'].map(readState))).toEqual(['paid', 'paid', 'paid'])
})

test.each([
  ['resource_missing', 'open'],
  ['api_key_expired', undefined],
])('%s says of a payment: %s', async (stripeErrorCode, state) => {
  const error = { type: 'invalid_request_error', stripeErrorCode }
  jest.mocked(kit.retrievePaymentIntent).mockResolvedValue({ error } as never)
  expect(await readState('premium')).toBe(state)
})

test('an open sheet keeps its account until it has closed, or a sign-out has closed it', async () => {
  jest.mocked(kit.presentPaymentSheet).mockReturnValue(new Promise(() => {}))
  await payments.initPaymentSheet(accountOf('clinic'), {
    merchantDisplayName: 'Kivo',
    paymentIntentClientSecret: 'clinic_secret',
  })
  // As while the app is locked.
  await readState('premium')
  void payments.presentPaymentSheet()
  await rest()
  expect(kit.presentPaymentSheet).toHaveBeenCalledTimes(1)
  void readState('premium')
  await rest()
  expect(keyInKit).toBe('clinic')

  await forgetMember()
  expect(await readState('premium')).toBe('paid')
})
