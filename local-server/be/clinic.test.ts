/*
 * Checks two rules of access through the server's own routes: for whom a member may book, and who
 * may use an itsme code. Each test starts a server of its own, so bookings and codes don't carry
 * over.
 */
import { createServer } from '../server'

function start() {
  const { fetch, world } = createServer()
  // Each call opens a new session. A body makes it a POST; without one, `JSON.stringify` gives
  // undefined, which a GET accepts.
  const as = (memberId: number) => (path: string, body?: object) => {
    const { token } = world.openSession(world.accounts.find(({ id }) => id === memberId)!)
    const headers = { 'X-APP-LOCALE': 'nl-BE', Authorization: `Bearer ${token}` }
    return fetch(
      new Request(`http://local/api${path}`, {
        method: body ? 'POST' : 'GET',
        body: JSON.stringify(body),
        headers,
      }),
    )
  }
  return { fetch, as }
}

// The person booked for must be a child in the booker's own household: 2103 is one for 2101, but
// not for 2110.
test.each([
  [2101, '2103', 200],
  [2101, '2102', 403],
  [2110, '2103', 403],
])('member %i books a consultation for %s: %i', async (memberId, forId, status) => {
  const ask = start().as(memberId)
  const doctor = '/clinic/member_booking/therapists/t1'
  // The slot comes from the server's own offer, so the time is one that can be booked.
  const [slot] = await (await ask(`${doctor}/availabilities?session_type=consultation`)).json()
  const booked = await ask(`${doctor}/book`, {
    user_lang: 'nl',
    session_time: new Date(slot.start_date).toISOString(),
    session_type: 'consultation',
    session_duration: 30,
    time_zone: 'Europe/Brussels',
    booked_for_user: { app_user_id: forId, first_name: 'A', last_name: 'B' },
  })
  expect(booked.status).toBe(status)
})

test('an itsme code serves once, and only the member who asked for it', async () => {
  const { fetch, as } = start()
  const { authorization_url } = await (await as(2101)('/openid_itsme/get_authorization_url')).json()
  const [, state, code] = /state=(\w+)&code=(\w+)/.exec(
    await (await fetch(new Request(authorization_url))).text(),
  )!
  const link = async (memberId: number) =>
    (await as(memberId)('/openid_itsme/link_itsme_user', { state, code })).status
  // The order matters. The refusal of 2110 must leave the code usable, 2101 then spends it, and
  // the last call finds it spent.
  expect([await link(2110), await link(2101), await link(2101)]).toEqual([400, 204, 400])
})
