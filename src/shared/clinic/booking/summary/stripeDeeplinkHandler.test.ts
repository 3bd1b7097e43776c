import { Logger } from '@/foundation/logger'
import { forgetMember } from '@/foundation/signOut'
import { secureStorage } from '@/platform/secureStorage'
import { readReturnState, saveReturnState } from './returnState'
import { stripeDeeplinkHandler } from './stripeDeeplinkHandler'

const summary = { key: 'summary', name: 'BookingSummary', params: { stripeIntentId: 'pi_1' } }
const booking = { key: 'booking', name: 'ClinicBooking', state: { index: 0, routes: [summary] } }
const paying = { index: 0, routes: [{ ...booking, params: { screen: 'BookingEntrypoint' } }] }
const RETURN = 'payment_intent=pi_1&payment_intent_client_secret=x'

async function arrive(query: string, { loggedIn = true, state = { routes: [] as object[] } } = {}) {
  const log = jest
    .spyOn(Logger, 'error')
    .mockImplementation(() => {})
    .mockClear()
  const reset = jest.fn()
  const navigation = { getState: jest.fn().mockReturnValue(state), reset, dispatch: jest.fn() }
  await stripeDeeplinkHandler({
    navigation,
    loggedIn,
    query: new URLSearchParams(query),
    uri: `app://x?${query}`,
  })
  return { restored: reset.mock.calls[0]?.[0], error: log.mock.calls[0]?.[0] }
}

beforeEach(() => saveReturnState('pi_1', paying))

test('the matching link restores the screens with their keys, once', async () => {
  expect(await arrive(RETURN)).toEqual({ restored: { index: 0, routes: [booking] } })
  expect(await arrive(RETURN)).toEqual({ error: expect.stringContaining('state for 3D Secure is empty') })
})

test('a summary that still waits for this payment is left alone', async () => {
  expect(await arrive(RETURN, { state: paying })).toEqual({})
  expect(await readReturnState()).toBeUndefined()
})

test.each([
  ['payment_intent=pi_1', false, /cannot be handled$/],
  [RETURN, false, /not logged/],
  ['payment_intent=&payment_intent_client_secret=x', true, /"payment_intent" is empty/],
  [RETURN.replace('pi_1', 'pi_2'), true, /pi_2 .* pi_1/],
])('%s (signed in: %s) changes nothing', async (query, loggedIn, error) => {
  expect(await arrive(query, { loggedIn })).toEqual({ error: expect.stringMatching(error) })
  expect(await readReturnState()).toMatchObject({ stripeIntentId: 'pi_1' })
})

test.each([
  ['a sign-out', forgetMember],
  ['a broken state', () => secureStorage.set('clinic-booking-stripe-3D-secure-callback-state', '{"stri')],
])('after %s there is nothing to restore', async (_what, spoil) => {
  await spoil()
  expect(await arrive(RETURN)).toEqual({ error: expect.stringContaining('is empty') })
})
