/*
 * Runs the platform's monitoring, error reports and problem reports against mocked kits and checks
 * what gets through to them. Calls to the Datadog and Shake mocks land in mockCalls, in order,
 * which lets the tests compare whole sequences; for Sentry the options given to init are read back
 * and their callbacks called directly. The platform modules keep their state between tests, while
 * mockCalls is emptied before each.
 */
import { errorReports } from '@/platform/errorReports'
import { monitoring } from '@/platform/monitoring'
import { localOrigin } from '@/platform/settings'
import { scrub } from '@/foundation/scrub'
import { startShakeBugs, stopShakeBugs } from './shakeBugs'

/**
 * Jest moves jest.mock calls above the imports and lets their factories use outer variables only
 * if the name starts with "mock".
 */
const mockCalls: unknown[][] = []
/** Notes every call, whatever the method. */
const mockKit = (members: Record<string, unknown> = {}) =>
  new Proxy(members, {
    // "then" is passed through as undefined. Otherwise awaiting the kit would take it for a
    // promise and call a recorded "then" that never resolves.
    get: (own, name: string) =>
      name in own || name === 'then' ? own[name] : (...args: unknown[]) => mockCalls.push([name, ...args]),
  })

jest.mock('@datadog/mobile-react-native', () => ({
  CoreConfiguration: class {},
  TrackingConsent: {},
  PropagatorType: {},
  DdSdkReactNative: mockKit(),
  DdLogs: mockKit({ warn: () => Promise.reject(new Error('The kit fails')) }),
  DdRum: mockKit(),
}))
jest.mock('@sentry/react-native', () => ({ init: jest.fn(), setTag() {}, reactNavigationIntegration() {} }))
jest.mock('@shakebugs/react-native-shake', () => {
  // The "inspect" entry is there to be dropped: the form that is set at the end holds only the
  // title.
  const components = [{ type: 'title' }, { type: 'inspect' }, { type: 'picker' }]
  return { __esModule: true, default: mockKit({ getShakeForm: () => ({ components }) }) }
})

/**
 * Each pair is an address and what may be told of it. The app's own origin keeps its path and
 * loses the query; another origin keeps neither. The last address merely begins with the local
 * origin, so a comparison by prefix would wrongly keep its path.
 */
const ADDRESSES = [
  [`${localOrigin}/api/people?name=Marie`, `${localOrigin}/api/people`],
  // The preview of a link in a message.
  ['https://sante.test/themes/depression?utm=1', 'https://sante.test'],
  [`${localOrigin}.evil.test/themes/depression`, `${localOrigin}.evil.test`],
] as const

/**
 * A timer fires after the promise callbacks already queued, so calls chained behind a start have
 * been made by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve))
beforeEach(() => void mockCalls.splice(0))

test('Datadog is left alone without settings; with them it gets the early calls in order, and no query', async () => {
  const options = { sessionSampleRate: 0, attributes: { country: 'fr' }, scrub }
  expect(await monitoring.start(options)).toBe(false)
  monitoring.log('info', 'Lost')

  const started = monitoring.start({ ...options, clientToken: 'token', applicationId: 'id' })
  monitoring.setUser('12')
  // The mock's own warn rejects and records nothing, so it is missing from the expected names.
  // That clearUserInfo still follows shows that the failure doesn't hold up the queue.
  monitoring.log('warn', 'A failure stops nothing')
  monitoring.setUser(undefined)
  await started
  await settle()
  expect(mockCalls.map(([name]) => name)).toEqual([
    'initialize',
    'addAttributes',
    'setUserInfo',
    'clearUserInfo',
  ])

  const { DdRum } = jest.requireMock('@datadog/mobile-react-native')
  for (const [address, told] of ADDRESSES) {
    DdRum.startResource('key', 'GET', address)
    expect(mockCalls.at(-1)).toEqual(['startResource', 'key', 'GET', told])
  }
})

test('what Sentry gathers by itself is cleaned', async () => {
  await errorReports.start({ dsn: 'dsn', tracesSampleRate: 0, country: 'fr', scrub })
  const [options] = jest.requireMock('@sentry/react-native').init.mock.lastCall
  const data = { url: 'https://sante.test/depression?name=Marie', 'http.query': 'name=Marie' }
  const cleaned = { data: { url: 'https://sante.test' } }

  expect(options.beforeBreadcrumb({ category: 'console', message: 'Marie' })).toBeNull()
  expect(options.beforeBreadcrumb({ data })).toEqual(cleaned)
  expect(options.beforeSendTransaction({ spans: [{ data }] })).toEqual({ spans: [cleaned] })
})

test('Shake needs a secret, offers no inspector, and a sign-out while it loads still stops it', async () => {
  await startShakeBugs({ userId: 12 })
  stopShakeBugs()
  await settle()
  expect(mockCalls).toEqual([])

  // Stopping comes before the start is awaited, yet its two calls must come last: the stop waits
  // for the start instead of being lost.
  const started = startShakeBugs({ clientSecret: 'key', userId: 12 })
  stopShakeBugs()
  await started
  await settle()
  expect(mockCalls.slice(-5)).toEqual([
    ['setShakeForm', { components: [{ type: 'title' }] }],
    ['start', 'key'],
    ['registerUser', '12'],
    ['unregisterUser'],
    ['setUserFeedbackEnabled', false],
  ])
})
