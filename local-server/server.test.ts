/*
 * Runs the whole local server in memory and checks its sign-in, its countries, and the controls
 * under /local. Requests go straight to `fetch`, without a port. `start` makes a fresh server for
 * a test, so sessions, faults and habits don't pass from one test to the next. Some tests also
 * reach into `world`, to open a session or to read the mailbox without going through a route.
 */
import { PASSWORD } from './people'
import { createServer } from './server'
import { prehash } from './world'

function start(locale = 'en-CA') {
  const server = createServer()
  const send = async (path: string, body?: unknown, authorization = '') => {
    // The region of the locale picks the country. An empty authorization finds no session.
    const headers = { authorization, 'X-APP-LOCALE': locale }
    // A body makes it a POST, and even `{}` counts as one, which is why calls with nothing to say
    // still pass it. Without a body it is a GET, which may not carry any.
    const init = { method: body ? 'POST' : 'GET', body: JSON.stringify(body), headers }
    const response = await server.fetch(new Request(`http://local${path}`, init))
    // A 204 has no text to parse, so reading it as JSON would throw.
    return { status: response.status, ...(response.status === 204 ? {} : await response.json()) }
  }
  // She is a Canadian member, 601, which is why `start` has "en-CA" as its default.
  const signIn = (password = PASSWORD) =>
    send('/api/login', {
      email: 'sarah.tremblay@example.test',
      prehashed_password: prehash(password),
    })
  return { send, signIn, world: server.world, fetch: server.fetch }
}

test('a sign-in needs the pre-hashed password, and a refresh token serves once', async () => {
  const { send, signIn } = start()
  expect(await signIn('wrong')).toMatchObject({ status: 401, kivocode: 205 })
  // The password goes under a name that the route doesn't expect, so this is a 400 for the body
  // and not the 401 of a wrong password.
  expect(await send('/api/login', { email: 'a@b.c', password: PASSWORD })).toMatchObject({ status: 400 })

  const refresh = `Refresh ${(await signIn()).refresh_token}`
  expect(await send('/api/refresh', {}, refresh)).toMatchObject({ token_payload: { id: 601 } })
  expect(await send('/api/refresh', {}, refresh)).toMatchObject({ status: 401, kivocode: 201 })
})

test('the link of a mail changes the password once', async () => {
  const { send, signIn, world, fetch } = start()
  await send('/api/password_reset_request', { email: 'sarah.tremblay@example.test' })
  const choose = (password: string) => {
    const headers = { 'Content-Type': 'application/x-www-form-urlencoded' }
    const init = { method: 'POST', headers, body: `password=${password}` }
    return fetch(new Request(`http://local${world.mailbox[0]?.link}`, init))
  }
  await choose('first')
  // The same link again. Had it counted, signing in with "first" would fail below.
  await choose('second')
  expect(await signIn('first')).toMatchObject({ status: 200 })
})

describe('countries', () => {
  test.each([
    ['en-FR', 101, '/users/101', 200],
    ['fr-CA', 601, '/ca/users/601', 200],
    ['nl-BE', 2101, '/users/2101', 200],
    ['nl-BE', 101, '/users/101', 401],
    ['fr-FR', 2101, '/users/2101', 401],
    ['fr-FR', 601, '/users/601', 401],
    ['fr-FR', 601, '/encryption/keys', 401],
    ['fr-CA', 101, '/ca/users/101', 401],
    ['fr-FR', 101, '/ca/users/101', 404],
    ['', 101, '/users/101', 200],
    ['', 101, '/ca/users/101', 404],
    ['fr-FR', 0, '/onboarding/person_onboarding?token=ca-invite-1', 404],
    ['en-CA', 101, '/onboarding/person_onboarding?token=ca-invite-1', 200],
  ])('the app in "%s" with the token of %i asks for %s and gets %i', async (locale, id, path, status) => {
    const { world, fetch } = createServer()
    const account = world.accounts.find((account) => account.id === id)
    const token = account && world.openSession(account).token
    const headers = { 'X-APP-LOCALE': locale, Authorization: `Bearer ${token}` }
    expect((await fetch(new Request(`http://local/api${path}`, { headers }))).status).toBe(status)
  })

  test('a path that a country answers is left to the common areas for the others', async () => {
    // The added area comes after the countries' own. `runAreas` passes over their handlers for
    // "en-CA" unless they are Canada's, and so the request gets here.
    const server = createServer(({ api }) => api.get('/users/:id', (c) => c.json({ id: 'common' })))
    const headers = { 'X-APP-LOCALE': 'en-CA' }
    const response = await server.fetch(new Request('http://local/api/users/101', { headers }))
    expect(await response.json()).toEqual({ id: 'common' })
  })

  test('a member neither signs in nor renews a session in another country', async () => {
    expect(await start('fr-FR').signIn()).toMatchObject({ status: 401, kivocode: 205 })
    const { send, world } = start('fr-CA')
    const { refresh_token } = world.openSession(world.accountOf('camille.moreau@example.test')!)
    expect(await send('/api/refresh', {}, `Refresh ${refresh_token}`)).toMatchObject({ status: 401 })
  })
})

test('a fault hits as often as it says, and a reset clears faults and state', async () => {
  const { send, signIn } = start()
  // The star lets the path match "/login", and `times` leaves the second sign-in below untouched.
  await send('/local/faults', { path: '/log*', status: 403, kivocode: 217, times: 1 })
  expect(await signIn()).toMatchObject({ status: 403, kivocode: 217 })
  const { refresh_token } = await signIn()

  // Without `times` it would still be there for the sign-in after the reset.
  await send('/local/faults', { path: '/login', status: 500 })
  await send('/local/reset', {})
  expect(await signIn()).toMatchObject({ status: 200 })
  // The token was issued by the world that the reset replaced.
  expect(await send('/api/refresh', {}, `Refresh ${refresh_token}`)).toMatchObject({ status: 401 })
})

test('a hold keeps its requests until it is released, and none after that', async () => {
  const { send, signIn } = start()
  await send('/local/faults', { path: '/login', hold: 'door', status: 503 })
  const answered = jest.fn()
  const waiting = [signIn().then(answered), signIn().then(answered)]
  // An unknown name releases nothing. Waiting for this answer also gives the two sign-ins time to
  // finish, if they weren't held.
  expect(await send('/local/release/window', {})).toMatchObject({ status: 404 })
  expect(answered).not.toHaveBeenCalled()

  await send('/local/release/door', {})
  await Promise.all(waiting)
  expect(answered.mock.calls).toMatchObject([[{ status: 503 }], [{ status: 503 }]])
  expect(await signIn()).toMatchObject({ status: 200 })
})

test('with other habits, ids and numbers are texts and only promised codes stay', async () => {
  const { send, signIn } = start()
  await send('/local/habits', { texts: true, codes: true, keyAlgorithm: 'argon2id' })
  expect(await signIn('wrong')).toMatchObject({ status: 401, kivocode: 205 })
  const { token, token_payload } = await signIn()
  // `toEqual` tells the text "601" from the number 601.
  expect(token_payload).toEqual({ id: '601' })
  expect(await send('/api/encryption/keys')).toMatchObject({ status: 401, kivocode: 206 })
  const algorithm = await send('/api/encryption/key/algorithm', undefined, `Bearer ${token}`)
  expect(algorithm).toMatchObject({ algorithm: 'argon2id', iterations: '600000' })
})
