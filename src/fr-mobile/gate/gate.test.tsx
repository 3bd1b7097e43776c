import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { frMembers } from '@local-server/fr/members'
import { PASSWORD } from '@local-server/people'
import { changeJob } from '@test/changeJob'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { authHelpers, queryClient } from '@/api-sdk/core'
import { passwordHashes } from '@/encryption/passwordHashes'
import { notifications } from '@/platform/notifications'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { getScreenHistory } from '@/shared/common-mobile/navigation/screenHistory'
import { currentTexts } from '@/foundation/texts'
import FrApp from '../FrApp'
import { capabilityRoute } from './capabilityRoute'

jest.setTimeout(60_000)
const server = withLocalServer()
const slowly = { timeout: 20_000 }
const settled = () => waitFor(() => expect(queryClient.isFetching()).toBe(0), slowly)
const sent = (request: string) => server.requests.filter((line) => line === request).length

test.each([
  [{ employeeOnboarding: true, dashboard: true }, false, 'EmployeeOnboarding'],
  [{ exemptionOnboarding: true, dashboard: true }, false, 'EmployeeExemption'],
  [{ exemptionOnboarding: true }, true, 'FinishExemptingOnWeb'],
  [{ dashboard: true, activeExemption: true, adminDashboard: true }, false, undefined],
  [{ activeExemption: true, endedExemption: true }, false, 'Exempted'],
  [{ endedExemption: true, adminDashboard: true }, false, 'EndedExempted'],
  [{ adminDashboard: true }, false, 'AdminDashboard'],
  [{ dashboard: false }, false, 'InvalidAccount'],
  [{}, false, undefined],
  [null, false, undefined],
])('the capabilities %j (on the web: %s) lead to %s', (capabilities, exemptsOnWeb, route) => {
  expect(capabilityRoute(capabilities, exemptsOnWeb)).toBe(route)
})

test('the bootstrap asks for each record once', async () => {
  const asked = jest.spyOn(globalThis, 'fetch')
  server.signIn(101)
  await renderApp(FrApp)
  await waitFor(() => expect(sent('GET /plans/601')).toBe(1), slowly)
  await settled()
  const paths = [
    '/users/101/company',
    '/policies/401',
    '/policies/401/contract',
    '/users/101/states/701/health_contract',
  ]
  expect(paths.map((path) => sent(`GET ${path}`))).toEqual([1, 1, 1, 1])
  const withProfile = /users\/101\?expand=insurance_profile(\.current_policy)?$/
  expect(asked.mock.calls.filter(([address]) => withProfile.test(address as string))).toHaveLength(1)
})

test.each([
  { path: '/users/101/company', status: 403 },
  { path: '/policies/401', status: 401, kivocode: 301 },
  { path: '/users/101/states', body: 'nonsense' },
  { path: '/users/101/states', body: [null] },
  { path: '/users/101/capabilities', body: null },
  { path: '/features', body: null },
])('the tabs stand in spite of %j', async (fault) => {
  server.signIn(101)
  server.fault(fault)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  await settled()
  expect(rootNavigation.getCurrentRoute()?.name).toBe('InsuranceTab')
})

test.each([
  ['is known', true],
  ['can’t be asked for', false],
])(
  'after a change of cover that %s, the refusal of the former policy signs nobody out',
  async (_, isKnown) => {
    const member = server.world.state(frMembers).byId(140)!
    const former = member.profile!.currentPolicy!.id
    server.signIn(140)
    await renderApp(FrApp)
    await waitFor(() => expect(sent(`GET /policies/${former}/contract`)).toBe(1), slowly)
    await settled()
    cleanup()
    changeJob(member)
    server.fault({ path: `/policies/${former}*`, status: 401, kivocode: 202 })
    if (!isKnown) server.fault({ path: '/users/140/states', status: 400 })
    await queryClient.invalidateQueries({ refetchType: 'none' })
    await renderApp(FrApp)
    const [asked, times] = isKnown ? ['/policies/480/contract', 1] : [`/policies/${former}`, 2]
    await waitFor(() => expect(sent(`GET ${asked}`)).toBe(times), slowly)
    await settled()
    expect(rootNavigation.getCurrentRoute()?.name).toBe('InsuranceTab')
  },
)

test('another try at the first answers doesn’t wait for a request that hangs', async () => {
  server.signIn(101)
  server.fault({ path: '/users/101', status: 500, times: 3 })
  server.fault({ path: '/features', hold: 'tunnel', times: 1 })
  await renderApp(FrApp)
  fireEvent.press(await screen.findByText('Refresh', {}, slowly))
  await screen.findByText('Profile', {}, slowly)
})

test('sign-out takes back the push token, the reworded texts and the history', async () => {
  jest.spyOn(notifications, 'pushToken').mockResolvedValue('this-phone')
  const rewording = (scope: string, text: string) => ({
    name: scope,
    feature_metadata: { scope, texts: { en: { 'app:tabs.profile': text } } },
  })
  server.fault({ path: '/features', body: [rewording('fr-mobile', 'Me'), rewording('fr-web', 'Account')] })
  const phones = async () => (await fetch('http://local/local/push-tokens')).json()
  server.signIn(148)
  await renderApp(FrApp)
  await waitFor(
    async () => expect(await phones()).toMatchObject([{ user_id: 148, app: 'kivo_insurance' }]),
    slowly,
  )
  await settled()
  expect(currentTexts()['app:tabs.profile']).toBe('Me')

  fireEvent.press(await screen.findByText('Log out', {}, slowly))
  await waitFor(async () => expect(await phones()).toEqual([]))
  expect(currentTexts()['app:tabs.profile']).toBe('Profile')
  expect(getScreenHistory().map(({ name }) => name)).toEqual(['Landing'])
})

test('the health tab signs nobody out for a password hash that no sign-in can bring', async () => {
  server.fault({ path: '/encryption/key/algorithm', body: { algorithm: 'argon2id' } })
  const { email } = server.world.accounts.find(({ id }) => id === 101)!
  await renderApp(FrApp)
  act(() => rootNavigation.navigate('Login', { email, password: PASSWORD }))
  fireEvent.press(await screen.findByRole('button', { name: 'Log in' }, slowly))
  await screen.findByText('Profile', { includeHiddenElements: true }, slowly)
  act(() => rootNavigation.navigate('HealthTab'))
  await screen.findByText('Write to the medical team in private.', { includeHiddenElements: true }, slowly)
  await settled()
  expect([authHelpers.loggedIn(), passwordHashes.get().current]).toEqual([true, undefined])
})

test('signing in over another member’s session saves the password hash and mixes nothing', async () => {
  const { email } = server.world.accounts.find(({ id }) => id === 171)!
  server.signIn(101)
  await renderApp(FrApp)
  await waitFor(() => expect(sent('GET /plans/601')).toBe(1), slowly)
  act(() =>
    rootNavigation.navigate('Login', { email, password: PASSWORD, navigateTo: { name: 'UserProfile' } }),
  )
  fireEvent.press(await screen.findByRole('button', { name: 'Log in' }, slowly))

  // What follows a sign-in may already lie on top.
  await screen.findByText(email, { includeHiddenElements: true }, slowly)
  await settled()
  expect(passwordHashes.get().current).toBeDefined()
  const [first, ...above] = rootNavigation.getRootState()!.routes.map(({ name }) => name)
  expect(first).toBe('Dashboard')
  expect(above.filter((name) => !name.startsWith('PostOnboarding'))).toEqual([])
  expect(JSON.stringify(queryClient.getQueriesData({}))).not.toMatch(/camille/i)
})
