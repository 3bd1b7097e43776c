import { prehashPassword } from '../src/api-sdk/core/http/prehash'
import { PASSWORD } from './people'
import { createServer } from './server'

function start() {
  const server = createServer()
  const send = async (path: string, body?: unknown, authorization = '') => {
    const init = { method: body ? 'POST' : 'GET', body: JSON.stringify(body), headers: { authorization } }
    const response = await server.fetch(new Request(`http://local${path}`, init))
    return { status: response.status, ...(await response.json()) }
  }
  const signIn = (password = PASSWORD) =>
    send('/api/login', {
      email: 'sarah.tremblay@example.test',
      prehashed_password: prehashPassword(password, new Uint8Array(64), 54),
    })
  return { send, signIn }
}

test('a sign-in needs the pre-hashed password, and a refresh token serves once', async () => {
  const { send, signIn } = start()
  expect(await signIn('wrong')).toMatchObject({ status: 401, kivocode: 205 })
  expect(await send('/api/login', { email: 'a@b.c', password: PASSWORD })).toMatchObject({ status: 400 })

  const refresh = `Refresh ${(await signIn()).refresh_token}`
  expect(await send('/api/refresh', {}, refresh)).toMatchObject({ token_payload: { id: 601 } })
  expect(await send('/api/refresh', {}, refresh)).toMatchObject({ status: 401, kivocode: 201 })
})

test('a fault hits as often as it says, and a reset clears faults and state', async () => {
  const { send, signIn } = start()
  await send('/local/faults', { path: '/log*', status: 403, kivocode: 217, times: 1 })
  expect(await signIn()).toMatchObject({ status: 403, kivocode: 217 })
  const { refresh_token } = await signIn()

  await send('/local/faults', { path: '/login', status: 500 })
  await send('/local/reset', {})
  expect(await signIn()).toMatchObject({ status: 200 })
  expect(await send('/api/refresh', {}, `Refresh ${refresh_token}`)).toMatchObject({ status: 401 })
})
