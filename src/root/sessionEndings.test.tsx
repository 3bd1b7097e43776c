import { people } from '@local-server/people'
import { resetPaymentSheetCustomer } from '@stripe/stripe-react-native'
import { act, render, screen, waitFor } from '@testing-library/react-native'
import { Fragment, useEffect, type ReactNode } from 'react'
import { withLocalServer } from '@test/server'
import '@test/testApp'
import { authHelpers, queryClient } from '@/api-sdk/core'
import { device } from '@/platform/device'
import { files } from '@/platform/files'
import { keyValueStore } from '@/platform/keyValueStore'
import { linkInbox } from '@/platform/linkInbox'
import { notifications } from '@/platform/notifications'
import { memberSecrets } from '@/platform/secretNames'
import { secureStorage } from '@/platform/secureStorage'
import type { Country } from '@/shared/common-mobile/country/countries'
import { FR_URL_SCHEME } from '@/shared/common-mobile/deep-links/supportedDeeplinks'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { UNSENT_MESSAGES_KEY } from '@/shared/common-mobile/session/keptAtSignOut'
import { useLogout } from '@/shared/common-mobile/session/useLogout'
import { storage } from '@/foundation/storage'
import { unconfirmed } from '@/foundation/unconfirmed'
import { AppRoot } from './AppRoot'
import { countryApps, enabledCountries } from './countryApps'

// Every way in which a sign-in ends, against every country. A new country needs two sample members, no more.

const local = withLocalServer()
const { phone } = jest.requireMock<typeof import('@test/notificationKit')>('expo-notifications')
const keychain = jest.requireMock<{ kept: Map<string, string> }>('expo-secure-store').kept
const TRACE = 'trace-of-the-member'
const USED_HASH = 'ab'.repeat(32)
const secretsKept: Partial<Record<string, string>> = {
  'unfinished-payments': '{}',
  'encryption.passwordHash.used': USED_HASH,
}
const folders = ['uploads', 'downloads', 'cache'] as const

/**
 * What waits for a member whose sign-in has ended by itself: a paper, what they have paid, what they may have paid, and
 * what opens their messages after a new password.
 */
const kept = async () => [
  (await files.list('uploads')).length,
  unconfirmed.read('paid', 'premium-7'),
  await secureStorage.get('unfinished-payments'),
  await secureStorage.get('encryption.passwordHash.used'),
]
const ALL = [1, 2250, '{}', USED_HASH]
const NOTHING = [0, undefined, null, null]

let logout = () => {}
let shownCountry: Country | undefined

/** Each country has its own way to "Log out", so the test takes the button's hook. */
for (const country of enabledCountries) {
  const load = countryApps[country]!
  countryApps[country] = async () => {
    const app = (await load()).default
    const { Provider: Own = Fragment } = app
    function Provider({ children }: { children: ReactNode }) {
      const button = useLogout()
      useEffect(() => {
        logout = button.logout
        shownCountry = country
      })
      return <Own>{children}</Own>
    }
    return { default: { ...app, Provider } }
  }
}

const phones = async (): Promise<unknown[]> => (await fetch('http://local/local/push-tokens')).json()
const firstRoute = () => rootNavigation.isReady() && rootNavigation.getRootState()?.routes[0]?.name
const expectShown = (country: Country, route: string) =>
  waitFor(() => expect([shownCountry, firstRoute()]).toEqual([country, route]))
const isRegistered = () => waitFor(async () => expect(await phones()).toHaveLength(1))
const atRest = () => waitFor(() => expect(queryClient.isFetching()).toBe(0))

function restart(whileClosed?: () => unknown) {
  screen.unmount()
  whileClosed?.()
  render(<AppRoot />)
}

let giveUp: jest.SpyInstance
beforeEach(() => {
  giveUp = jest.spyOn(notifications, 'giveUpPushToken').mockImplementation(async () => {
    if (local.offline) throw new Error('No network')
    await local.control('/push-tokens/give-up', { token: 'phone-token' })
  })
})
afterEach(() => jest.restoreAllMocks())

describe.each(enabledCountries)('in %s', (country) => {
  const members = people.filter((person) => person.country === country && person.story)
  const member = members[0]!
  // Not a relative, who may rightly see the member's name. The list begins with the family, whatever their names.
  const nextMember = members.findLast(({ lastName }) => lastName !== member.lastName)!
  const abroad = enabledCountries.find((other) => other !== country)!
  let hasPushes = false
  const showsPushes = async () => hasPushes && phone.wouldShow()

  /** Signed in, with something of the member in every place that outlives the app. */
  beforeEach(async () => {
    jest.spyOn(device, 'region').mockReturnValue(country)
    local.signIn(member.id)
    render(<AppRoot />)
    await expectShown(country, 'Dashboard')
    hasPushes = Boolean((await countryApps[country]!()).default.useNotificationHandler)
    if (hasPushes) await isRegistered()
    await atRest()

    jest.mocked(resetPaymentSheetCustomer).mockClear()
    storage.setString('a key that nobody has listed', TRACE)
    storage.setString('analytics:source-userInfo', TRACE)
    storage.setString(UNSENT_MESSAGES_KEY, '[]')
    storage.setString(`@${abroad}-mobile:locale`, 'chosen')
    const state = { papers: TRACE, preferences: 'chosen' }
    storage.setObject('unloadedRoot', { state, keptAtSignOut: ['preferences'] })
    unconfirmed.note('paid', 'premium-7', 2250)
    for (const name of memberSecrets) await secureStorage.set(name, secretsKept[name] ?? TRACE)
    for (const folder of folders) await files.write(folder, 'paper.pdf', new Uint8Array(1))
  })

  const sessionExpires = () => local.world.sessions.clear()
  interface Ending {
    name: string
    end(): unknown
    after?: [Country, string]
    givesUpToken?: true
    /** The member didn't ask for it. */
    keepsUnsent?: true
  }
  const endings: Ending[] = [
    { name: 'a sign-out', end: () => act(logout) },
    {
      name: 'a sign-out with an expired token',
      end() {
        sessionExpires()
        act(logout)
      },
    },
    {
      name: 'a sign-out without a network',
      givesUpToken: true,
      async end() {
        local.offline = true
        act(logout)
        if (hasPushes) await waitFor(() => expect(giveUp).toHaveBeenCalled())
        restart(() => (local.offline = false))
      },
    },
    {
      name: 'a refused renewal',
      givesUpToken: true,
      keepsUnsent: true,
      async end() {
        sessionExpires()
        local.world.refreshTokens.clear()
        act(() => void queryClient.invalidateQueries())
        await screen.findByText(/Your session has ended/)
      },
    },
    { name: 'a sign-out after a restart', end: signOutAfterRestart },
    {
      name: 'a sign-out that was cut short',
      givesUpToken: true,
      end: () => restart(() => authHelpers.logout()),
    },
    {
      name: 'an unreadable token payload',
      keepsUnsent: true,
      end: () => restart(() => authHelpers.set('tokenPayload', '{"id')),
    },
    {
      name: 'a start in another country',
      after: [abroad, 'Landing'],
      end: () => restart(() => storage.setString('COUNTRY', abroad)),
    },
    {
      name: 'another member’s sign-in',
      givesUpToken: true,
      after: [country, 'Dashboard'],
      end: () => restart(() => local.signIn(nextMember.id)),
    },
  ]

  async function signOutAfterRestart() {
    restart(() => (shownCountry = undefined))
    await expectShown(country, 'Dashboard')
    act(logout)
  }

  test.each(endings)(
    '$name leaves nothing of the member',
    async ({ end, after, givesUpToken, keepsUnsent }) => {
      const [countryAfter, routeAfter] = after ?? [country, 'Landing']
      const traces = new RegExp([TRACE, member.email, authHelpers.get('refreshToken')].join('|'))
      const sent = jest.spyOn(globalThis, 'fetch')
      await end()
      await expectShown(countryAfter, routeAfter)

      await waitFor(async () => {
        expect(await phones()).not.toContainEqual(expect.objectContaining({ user_id: member.id }))
        expect(await Promise.all([files.list('downloads'), files.list('cache')])).toEqual([[], []])
        expect(await kept()).toEqual(keepsUnsent ? ALL : NOTHING)
        expect(storage.getString(UNSENT_MESSAGES_KEY)).toBe(keepsUnsent ? '[]' : null)
      })
      await atRest()
      // The kits' own leftovers can't be seen from here: this is one of those that go together.
      expect(resetPaymentSheetCustomer).toHaveBeenCalled()
      const everything = [
        keyValueStore.keys().map(keyValueStore.get),
        [...keychain.values()],
        queryClient.getQueriesData({}),
      ]
      expect(JSON.stringify(everything)).not.toMatch(traces)
      expect(storage.getObject('unloadedRoot')).toMatchObject({ state: { preferences: 'chosen' } })
      expect(storage.getString(`@${abroad}-mobile:locale`)).toBe('chosen')
      expect(giveUp.mock.calls.length > 0).toBe(hasPushes && Boolean(givesUpToken))
      expect(await showsPushes()).toBe(hasPushes && routeAfter === 'Dashboard')

      // The local server tells the countries' hosts apart by the locale.
      const signed = sent.mock.calls
        .map(([, init]) => new Headers(init?.headers))
        .filter((headers) => headers.has('authorization'))
      for (const headers of signed) expect(headers.get('x-app-locale')).toContain(country.toUpperCase())
    },
  )

  test('unsent papers and payments wait for their owner, and go when somebody else signs in', async () => {
    jest.mocked(device.region).mockReturnValue(abroad) // a change of the phone's language can do that
    sessionExpires()
    local.world.refreshTokens.clear()
    act(() => void queryClient.invalidateQueries())
    await expectShown(country, 'Landing')
    for (const { id } of [member, nextMember]) {
      restart(() => local.signIn(id))
      await expectShown(country, 'Dashboard')
      await atRest()
      await waitFor(async () => expect(await kept()).toEqual(id === member.id ? ALL : NOTHING))
    }
  })

  test.each([
    [
      'a link to another country',
      () =>
        act(async () => linkInbox.put({ uri: `${FR_URL_SCHEME}login?country=${abroad}`, isFromApp: true })),
    ],
    [
      'a move of the phone to another region',
      () => restart(() => jest.mocked(device.region).mockReturnValue(abroad)),
    ],
    [
      'a gateway’s 403 at the renewal',
      () => {
        sessionExpires()
        local.fault({ path: '/refresh', status: 403, body: {}, times: 1 })
        return act(() => queryClient.invalidateQueries())
      },
    ],
  ])('%s ends nothing', async (_, happen) => {
    await happen()
    await expectShown(country, 'Dashboard')
    await act(() => queryClient.invalidateQueries())
    expect(
      queryClient.getQueryCache().findAll({ type: 'active', predicate: ({ state }) => !!state.error }),
    ).toEqual([])
    expect([shownCountry, firstRoute()]).toEqual([country, 'Dashboard'])
    expect(storage.getString('a key that nobody has listed')).toBe(TRACE)
    expect(await showsPushes()).toBe(hasPushes)
  })
})
