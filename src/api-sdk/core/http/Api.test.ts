import { PASSWORD } from '@local-server/people'
import { createTestApi } from '@test/api'
import { withLocalServer } from '@test/server'
import { files } from '@/platform/files'
import { addLogSink } from '@/foundation/logger'
import { authEndpoints } from '../../common/auth'
import { userEndpoints } from '../../common/user'
import {
  AbortError,
  ApiError,
  authHelpers,
  createAuthHelper,
  NetworkError,
  onSessionRefused,
  SessionEndedError,
  UnexpectedAnswerError,
  url,
} from '..'

const server = withLocalServer((world) => {
  world.api.all('/me', (c) => c.json({ id: world.member(c).id }))
  world.api.all('/echo/*', (c) => c.json({ url: c.req.url, headers: c.req.header() }))
  world.api.post('/upload', async (c) => {
    world.member(c)
    const { document, ...fields } = await c.req.parseBody()
    return c.json({ file_name: (document as File).name, text: await (document as File).text(), ...fields })
  })
  world.api.get('/picture', (c) => c.body('PNG', 200, { 'content-type': 'image/png' }))
})
const api = createTestApi()
const logs: string[] = []
addLogSink((...line) => logs.push(JSON.stringify(line)))

beforeEach(() => {
  logs.length = 0
  server.signIn(601)
})
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

const count = (request: string) => server.requests.filter((sent) => sent === request).length
const twenty = () => Promise.allSettled(Array.from({ length: 20 }, () => createTestApi().get('/me')))
const until = async (request: string) => {
  while (!count(request)) await new Promise((resolve) => setTimeout(resolve))
}
const answerWith = (body: string | null, status: number, type = '') =>
  jest
    .spyOn(globalThis, 'fetch')
    .mockResolvedValue(new Response(body, { status, headers: { 'content-type': type } }))

describe('answers', () => {
  test('a request carries its headers, its expansions and the member', async () => {
    const { url, headers } = await api.get<{ url: string; headers: object }>('/echo/{USER_ID}', [
      'tpCard.plan_v2',
    ])
    expect(url).toBe('http://local/api/echo/601?expand=tp_card.plan_v2')
    expect(headers).toMatchObject({
      'x-kivo-superadmin': '1',
      authorization: `Bearer ${authHelpers.get('token')}`,
    })
    const own = { headers: { authorization: 'Bearer other', 'x-App-Platform': 'mine' } }
    expect(await api.post('/echo/x', {}, own)).toMatchObject({
      headers: { authorization: 'Bearer other', 'x-app-platform': 'ios' },
    })
  })

  test.each([
    ['{"kivocode":205,"message":"s3cret","status":1,"__proto__":{}}', 'application/json', { kivocode: 205 }],
    ['{"s3cret', 'application/json', { message: 'HTTP 422' }],
    ['null', 'application/json', {}],
    ['<p>s3cret</p>', 'text/html', { message: '<p>s3cret</p>' }],
    ['%PDF', 'application/pdf', {}],
  ])(
    'a failing status with the body %s is an API error, logged once without secrets',
    async (body, type, fields) => {
      answerWith(body, 422, type)
      const error = await api
        .get(url`/invitations/${'s3cret'}?token=${'s3cret'}`)
        .catch((error: unknown) => error)
      expect(error).toBeInstanceOf(ApiError)
      expect(error).toMatchObject({ status: 422, ...fields })
      expect(logs).toEqual([expect.stringContaining('GET /api/invitations/* failed')])
      expect(logs[0]).not.toContain('s3cret')
    },
  )

  test('an answer is decoded by its type', async () => {
    answerWith(null, 204)
    expect(await api.del('/x')).toBe('')
    expect(await api.get('/x')).toBe(null)
    answerWith('a,b', 200, 'text/csv; charset=utf-8')
    expect(await api.get('/x')).toMatchObject({ bodyUsed: false })
  })

  test.each([
    [null, ''],
    ['', 'application/json'],
    ['["s3cret', 'application/json'],
    ['<h1>s3cret</h1>', 'text/html; charset=utf-8'],
  ])('the body %j of a success is a failure, not an answer that says "none"', async (body, type) => {
    answerWith(body, 200, type)
    await expect(api.get('/x')).rejects.toThrow(UnexpectedAnswerError)
    expect(logs.join()).not.toContain('s3cret')
  })

  test.each([
    [null, 'application/pdf'],
    ['<h1>Please log in</h1>', 'text/html'],
  ])('the body %j is no document', async (body, type) => {
    answerWith(body, 200, type)
    await expect(api.fileDownload('/x', {}, 'pdf')).rejects.toThrow(UnexpectedAnswerError)
    expect(await files.list('downloads')).toEqual([])
  })

  /** The kits of some phones go on waiting for a body whose request was stopped, as this one does. */
  const answerInPieces = (pieces: number, everyMs: number) =>
    jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
      let count = 0
      const body = new ReadableStream({
        async pull(controller) {
          await new Promise((goOn) => (count++ < pieces ? setTimeout(goOn, everyMs) : undefined))
          controller.enqueue(new TextEncoder().encode('%'))
        },
      })
      return new Response(body, { headers: { 'content-type': 'application/json' } })
    })

  test.each([
    ['that never answers', () => api.get('/me'), () => new Promise<Response>(() => {}), 30],
    ['that stalls within an answer', () => api.get('/me'), undefined, 30],
    ['that stalls within a slow download', () => api.fileDownload('/x'), undefined, 90],
  ])('a line %s is given up once it has been silent for long', async (_, ask, answer, seconds) => {
    jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] })
    const fetching = answerInPieces(3, 20_000)
    if (answer) fetching.mockImplementation(answer)
    const settled = jest.fn()
    const failure = ask().catch((error: unknown) => (settled(), error))
    await jest.advanceTimersByTimeAsync(seconds * 1000 - 100)
    expect(settled).not.toHaveBeenCalled()
    await jest.advanceTimersByTimeAsync(200)
    expect(await failure).toMatchObject({ name: 'NetworkError', timedOut: true })
  })

  test('whoever stops a request waits for no answer that has begun', async () => {
    answerInPieces(0, 0)
    const stop = new AbortController()
    const failure = api.post('/me', {}, { signal: stop.signal }).catch((error: unknown) => error)
    await new Promise((resolve) => setTimeout(resolve))
    stop.abort()
    expect(await failure).toBeInstanceOf(AbortError)
  })
})

describe('renewal', () => {
  test.each([
    ['the server says so', () => server.world.sessions.clear(), 40],
    ['its date says so', () => authHelpers.set('token', `${btoa('{"exp":1}')}.old`), 20],
  ])('twenty requests share one silent renewal when %s', async (_, expire, sent) => {
    const listener = jest.fn()
    expire()
    api.authHelpers.setCurrentUserIdChangedListener(listener)
    server.fault({ path: '/me', delay: 30, times: 1 }) // this refusal comes after the renewal
    const answers = await Promise.all(Array.from({ length: 20 }, () => api.get('/me')))
    expect(answers).toEqual(Array(20).fill({ id: 601 }))
    expect([count('POST /refresh'), count('GET /me')]).toEqual([1, sent])
    expect(listener).not.toHaveBeenCalled()
  })

  function refuseOneRecord() {
    server.signIn(601)
    authHelpers.remove('refreshToken')
    server.fault({ path: '/me', status: 401, kivocode: 202, times: 1 })
    server.fault({ path: '/users/601', body: { id: 601 } })
  }

  function refuseInCanada() {
    authHelpers.remove('refreshToken')
    server.fault({ path: '/users/601', status: 404 })
  }

  test('a refusal reaches every caller and is not asked again; a failing server is', async () => {
    server.world.sessions.clear()
    server.world.refreshTokens.clear()
    server.fault({ path: '/refresh', status: 503, times: 1 })
    await expect(api.get('/me')).rejects.toMatchObject({ status: 503 })
    for (const result of [...(await twenty()), ...(await twenty())]) {
      expect(result).toMatchObject({ reason: { status: 401, kivocode: 201 } })
    }
    expect(count('POST /refresh')).toBe(2)
  })

  test.each([
    ['a refused renewal', () => server.world.refreshTokens.clear(), 1],
    ['a refused token that cannot be renewed', () => authHelpers.remove('refreshToken'), 1],
    ['one with another status', () => server.fault({ path: '/refresh', status: 403, times: 1 }), 1],
    ['a 401 without a code', () => server.fault({ path: '/refresh', status: 401, body: {}, times: 1 }), 1],
    ['a busy server', () => server.fault({ path: '/refresh', status: 429, times: 1 }), 0],
    ['a gateway’s 403', () => server.fault({ path: '/refresh', status: 403, body: 'No', times: 1 }), 0],
    ['one refused record, where nothing can be renewed,', refuseOneRecord, 0],
    ['a refused token in Canada, where accounts have another address,', refuseInCanada, 1],
  ])('whether %s ends the session', async (_, arrange, refusals) => {
    const listener = jest.fn()
    const stop = onSessionRefused(listener)
    server.world.sessions.clear()
    arrange()
    await expect(api.get('/me')).rejects.toThrow(ApiError)
    stop()
    expect(listener).toHaveBeenCalledTimes(refusals)
    expect(await api.get('/me').catch(() => 'refused')).toEqual(refusals ? 'refused' : { id: 601 })
  })

  test('unreadable tokens count as absent and stay out of the log', () => {
    authHelpers.setAll({ token: 's3cret', tokenPayload: 's3cret' })
    expect([authHelpers.getTokenExpiry(), authHelpers.currentUserID()]).toEqual([null, null])
    expect(logs.join()).not.toContain('s3cret')
  })

  test('a request is repeated once at most, whatever the code of its refusal, and never in superview', async () => {
    server.fault({ path: '/me', status: 401, kivocode: 206 })
    await expect(api.get('/me')).rejects.toThrow(ApiError)
    authHelpers.set('adminToken', 'staff')
    await expect(createTestApi(createAuthHelper(true, 603)).get('/me')).rejects.toThrow(ApiError)
    expect(server.requests).toEqual(['GET /me', 'POST /refresh', 'GET /me', 'GET /me', 'GET /users/603'])
  })

  test.each([205, 217, 218, 301])(
    'a write that is refused with the code %i leaves once',
    async (kivocode) => {
      server.fault({ path: '/me', status: 401, kivocode })
      await expect(api.post('/me')).rejects.toThrow(ApiError)
      expect(server.requests).toEqual(['POST /me'])
    },
  )

  test.each([
    ['/me', ['POST /me']],
    ['/refresh', ['POST /me', 'POST /refresh']],
  ])(
    "a change of member while %s is under way ends the write and spares the next one's tokens",
    async (path, sent) => {
      server.world.sessions.clear()
      server.fault({ path, delay: 30 })
      const write = api.post('/me', {})
      await until(`POST ${path}`)
      authHelpers.logout()
      server.signIn(603)
      const token = authHelpers.get('token')
      await expect(write).rejects.toThrow(SessionEndedError)
      expect([server.requests, authHelpers.get('token')]).toEqual([sent, token])
    },
  )
})

describe('files', () => {
  const upload = async (options: Parameters<typeof api.uploadFile>[3]) => {
    const fileUri = await files.write('uploads', 'a.pdf', new TextEncoder().encode('%PDF'))
    const file = {
      filePostDataName: 'document',
      fileUri,
      fileName: 'my "bill".pdf',
      mimeType: 'application/pdf',
    }
    return api.uploadFile('/upload', file, { submit: false, beneficiary_id: undefined }, options)
  }

  test('an upload reports progress and outlives a renewal', async () => {
    server.world.sessions.clear()
    const onUploadProgress = jest.fn()
    expect(await upload({ onUploadProgress })).toEqual({
      file_name: 'my_bill.pdf',
      text: '%PDF',
      submit: 'false',
    })
    expect(onUploadProgress).toHaveBeenCalledWith({ loaded: 50, total: 100 })
  })

  test('an upload can be stopped, which is not a failure of the network', async () => {
    const stop = new AbortController()
    await expect(upload({ signal: stop.signal, onUploadProgress: () => stop.abort() })).rejects.toThrow(
      AbortError,
    )
    expect(logs).toEqual([])
    server.offline = true
    await expect(upload({})).rejects.toThrow(NetworkError)
  })

  test('each download is a file of its own, and none is left after a sign-out on the way', async () => {
    const names = ['../Code.png', '../Code.png', 'pdf', undefined]
    const uris = await Promise.all(names.map((name) => api.fileDownload('/picture', {}, name)))
    expect(uris.map((uri) => uri.replace(/.*downloads\/\w+/, ''))).toEqual([
      '-Code.png',
      '-Code.png',
      '.pdf',
      '.png',
    ])
    expect(await files.list('downloads')).toHaveLength(4)

    await files.empty('downloads')
    server.requests.length = 0
    server.fault({ path: '/picture', delay: 30 })
    const late = api.fileDownload('/picture')
    await until('GET /picture')
    authHelpers.logout()
    await expect(late).rejects.toThrow(SessionEndedError)
    expect(await files.list('downloads')).toEqual([])
  })
})

describe('endpoint groups', () => {
  const auth = authEndpoints(api)
  const email = 'noah.singh@example.test'

  test('a member signs in, changes the password with the token set aside, and signs out', async () => {
    await expect(auth.login({ email, password: '' })).rejects.toMatchObject({ kivocode: 205 })
    await auth.login({ email, password: PASSWORD })
    authHelpers.setPasswordChangeToken()
    const token = authHelpers.getPasswordChangeToken() ?? ''
    await auth.changePassword({ password: 'é-new', currentPassword: PASSWORD, token })
    expect([authHelpers.currentUserID(), await api.get('/me')]).toEqual([603, { id: 603 }])
    expect(count('POST /refresh')).toBe(0)

    server.offline = true
    await expect(auth.logout()).rejects.toThrow(NetworkError)
    expect(authHelpers.loggedIn()).toBe(false)
  })

  test('the identity provider gets the pre-hash, never the password', async () => {
    const login = () =>
      auth.loginIdentityProvider({ clientId: 'app', credentials: { email, password: PASSWORD }, env: 'prod' })
    answerWith('{}', 401)
    await expect(login()).rejects.toMatchObject({ name: 'KeycloakError', response: { status: 401 } })
    const tokens = { access_token: `e30.${btoa('{"sub":603}')}.x`, refresh_token: 'r' }
    const sent = answerWith(JSON.stringify(tokens), 200, 'application/json')
    await login()
    expect(authHelpers.currentUserID()).toBe(603)
    expect(JSON.stringify(sent.mock.calls)).not.toContain(PASSWORD)

    answerWith(JSON.stringify(tokens), 200, 'application/json')
    authHelpers.logout()
    const late = login()
    authHelpers.set('tokenPayload', '{"id":604}')
    await expect(late).rejects.toThrow(SessionEndedError)
    expect(authHelpers.currentUserID()).toBe(604)
  })

  test('an id that would leave its path is refused without a request', async () => {
    await expect(userEndpoints(api).update({ userId: '..', email })).rejects.toThrow('missing')
    expect(server.requests).toEqual([])
  })
})
