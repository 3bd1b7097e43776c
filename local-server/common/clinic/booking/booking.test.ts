/*
 * Runs bookings, payments and invitations through a whole server, and checks the clinic's clock by
 * itself. Each of the longer tests calls start for a server of its own, so what one books or
 * spends doesn't reach another. Requests go through fetch as a browser's would, while the credits
 * are read straight from the diary of the same world. The order of the steps matters, as later
 * expectations rest on the slots, credits and payments that earlier steps left behind.
 */
import { found } from '../../../http'
import { CardAccount } from '../../../outside/cardService'
import { createServer } from '../../../server'
import { atClinic, withOffset } from './clock'
import { diaryOf } from './diary'

function start() {
  const { world, fetch } = createServer()
  async function send(path: string, sent?: object, headers = {}) {
    const init = sent ? { method: 'POST', body: JSON.stringify(sent) } : {}
    const response = await fetch(new Request(`http://localhost${path}`, { ...init, headers }))
    return { status: response.status, data: response.status === 204 ? {} : await response.json() }
  }
  // Opens a session for the account and returns a sender that bears its token, so a test can act
  // as several members on one server.
  function as(id: number) {
    const { token } = world.openSession(found(world.accounts.find((account) => account.id === id)))
    return (path: string, sent?: object) =>
      send(`/api/clinic/member_booking${path}`, sent, { Authorization: `Bearer ${token}` })
  }
  const camille = as(101)
  const starts = async (): Promise<string[]> =>
    (await camille('/therapists/t3/availabilities?session_type=therapy')).data.map(
      (slot: { start_date: string }) => new Date(slot.start_date).toISOString(),
    )
  const book = (
    session_time: string | undefined,
    session_duration: number,
    stripe_intent_id?: string,
    by = camille,
  ) =>
    by('/therapists/t3/book', {
      user_lang: 'fr',
      time_zone: 'Europe/Paris',
      session_type: 'therapy',
      session_time,
      session_duration,
      stripe_intent_id,
    })
  async function pay(session_duration: number, method = 'card') {
    const order = { preferred_locales: ['fr'], session_type: 'therapy', session_duration }
    const { data } = await camille('/stripe/intent', order)
    await send('/outside/cards/confirm', {
      key: CardAccount.booking,
      secret: data.payment_intent_client_secret,
      method,
    })
    return data.id as string
  }
  // creditsOf gives the live record, so a test that holds credits sees later bookings and refunds
  // in it without asking again.
  return { as, camille, starts, book, pay, send, credits: diaryOf(world).creditsOf(101) }
}

test.each([
  ['2026-03-28', 'Europe/Paris', '2026-03-28T09:00:00+01:00'],
  ['2026-03-29', 'Europe/Paris', '2026-03-29T09:00:00+02:00'],
  ['2026-10-25', 'UTC', '2026-10-25T08:00:00+00:00'],
  ['2026-03-16', 'America/St_Johns', '2026-03-16T05:30:00-02:30'],
  ['2026-03-16', 'Pacific/Honolulu', '2026-03-15T22:00:00-10:00'],
])('nine o’clock at the clinic on %s, seen from %s', (day, zone, written) => {
  // Both nights on which Paris changes its clocks are here: nine o'clock is 08:00 UTC on 28 March
  // but 07:00 UTC on 29 March.
  expect(withOffset(atClinic(day, '09:00'), zone)).toBe(written)
})

test('a booking takes the slot and the credit, and cancelling in time gives both back', async () => {
  const { camille, starts, book, credits } = start()
  const before = await starts()
  const { data } = await book(before.at(-1), 45)
  expect([await starts(), credits]).toEqual([before.slice(0, -1), { remaining: 0, used: 4 }])
  // The slot is free, so the 402 comes from the charge: the only credit went to the booking above.
  expect((await book(before[0], 45)).status).toBe(402)

  const cancel = () => camille(`/sessions/${data.session_id}/cancel_with_policy`, {})
  expect([(await cancel()).status, (await cancel()).status]).toEqual([204, 409])
  expect([await starts(), credits]).toEqual([before, { remaining: 1, used: 3 }])

  // The session s1 starts in less than the 24 hours of the policy, so cancelling it works but
  // leaves the credits at 1.
  expect((await camille('/sessions/s1/can_be_refunded')).data).toBe(false)
  await camille('/sessions/s1/cancel_with_policy', {})
  expect(credits.remaining).toBe(1)
})

test('a payment buys one session of its own price, and outlasts a slot that was taken', async () => {
  const { as, camille, starts, book, pay, send, credits } = start()
  const [taken, free, other] = (await starts()).reverse()
  // An hour costs two credits and this member has one, so credits can't step in. The last payment
  // fails on its amount: 6000 cents for 45 minutes, where an hour costs 9000.
  for (const id of [undefined, 'pi_unknown', await pay(60, 'declinedCard'), await pay(45)])
    expect((await book(free, 60, id)).status).toBe(402)

  const paid = await pay(60)
  expect((await book(taken, 60, paid, as(151))).status).toBe(402)
  await book(taken, 45, undefined, as(151))
  // The slot is refused before the payment is spent, which is why the same payment still buys the
  // next slot and is refused only after that.
  expect((await book(taken, 60, paid)).status).toBe(409)
  const { data } = await book(free, 60, paid)
  expect((await book(other, 60, paid)).status).toBe(402)
  expect(credits.remaining).toBe(1)

  await camille(`/sessions/${data.session_id}/cancel_with_policy`, {})
  expect((await send('/local/payments')).data.at(-1)).toMatchObject({ amount: 9000, status: 'refunded' })
})

test('an invitation is its member’s alone, and is answered once', async () => {
  const { as, camille, credits } = start()
  const listed = async (all: boolean) =>
    (await camille(`/sessions?locale=fr&future_only=true&include_unconfirmed=${all}`)).data.length
  // The confirmed session is listed either way, the invitation only when unconfirmed ones are
  // asked for.
  expect([await listed(false), await listed(true)]).toEqual([1, 2])
  expect((await as(151)('/sessions/s2/confirm_invite', {})).status).toBe(404)

  await camille('/sessions/s2/confirm_invite', {})
  expect([await listed(false), credits.remaining]).toEqual([2, 0])
  for (const answer of ['confirm_invite', 'cancel_invite'])
    expect((await camille(`/sessions/s2/${answer}`, {})).status).toBe(409)
})
