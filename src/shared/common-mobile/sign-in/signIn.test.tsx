import { PASSWORD } from '@local-server/people'
import { StackActions } from '@react-navigation/native'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, screenSaying, testApp } from '@test/testApp'
import { authHelpers } from '@/api-sdk/core'
import { reportSessionRefused } from '@/api-sdk/core/auth/session'
import { storage } from '@/foundation/storage'
import { openWhenReady } from '../navigation/openLater'
import { rootNavigation } from '../navigation/rootNavigation'
import { UNSENT_MESSAGES_KEY } from '../session/keptAtSignOut'
import { environmentFor } from './demoAccounts'
import { signIn, type LoginParams } from './feature'
import { HashingLoginScreen } from './HashingLoginScreen'
import { LoginScreen } from './LoginScreen'

const server = withLocalServer()
const camille = { email: 'camille.moreau@example.test', password: PASSWORD }
const logins = () => server.requests.filter((request) => request === 'POST /login')
const submit = () => act(async () => fireEvent.press(screen.getByRole('button', { name: 'Log in' })))

async function openLogin(
  params: LoginParams,
  props?: Partial<ComponentProps<typeof LoginScreen>>,
  Form = LoginScreen,
) {
  const Login = screenOf(() => <Form emailPlaceholder="a@example.test" {...props} />)
  const routes = { Login: { load: Login, when: 'always' }, Claim: screenSaying('Claim') }
  const app = testApp([{ ...signIn, when: 'always' }, { routes }])
  await renderApp(app)
  await screen.findByText(/Landing|Dashboard/)
  act(() => rootNavigation.navigate('Login', params))
  await screen.findByText('Forgot your password?')
  await act(async () => {})
  return app
}

afterEach(() => jest.restoreAllMocks())

test.each([
  ['a@demo.example.test', 'prod', 'demo'],
  ['a@acme-demo.example.test', 'stage', 'demo'],
  ['a@demo.example.test', 'demo', 'demo'],
  ['a@example.test', 'demo', 'prod'],
  ['a@example.test', 'stage', 'stage'],
  ['a@demo.example.test.org', 'prod', 'prod'],
  ['a@demoXexample.test', 'prod', 'prod'],
  ['a@nodemo.example.test', 'prod', 'prod'],
] as const)('%s, typed in %s, signs in to %s', (email, current, wanted) => {
  expect(environmentFor(email, current)).toBe(wanted)
})

test('a demo address moves the app before anything is sent, and the next press signs in there', async () => {
  await openLogin({ email: 'a@demo.example.test', password: PASSWORD })
  await submit()
  await screen.findByText('Env has been changed to demo')
  expect(storage.getString('testRoot')).toContain('"env":"demo"')
  expect(logins()).toHaveLength(0)
  await submit()
  await screen.findByText(/don’t match/)
})

test('in the office no address moves the app', async () => {
  await server.control('/office')
  await openLogin({ email: 'a@demo.example.test', password: PASSWORD })
  await submit()
  await screen.findByText(/don’t match/)
  expect(storage.getString('testRoot')).toContain('"env":"prod"')
})

test('the password leaves the route, the country’s step runs first, and the wanted screen opens', async () => {
  let finish = () => {}
  const onPostLogin = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)))
  await openLogin({ ...camille, navigateTo: { name: 'Claim' } }, { onPostLogin })
  expect(JSON.stringify(rootNavigation.getRootState())).not.toContain(PASSWORD)
  await submit()
  expect(onPostLogin).toHaveBeenCalledWith({ password: PASSWORD })
  expect(rootNavigation.getCurrentRoute()?.name).toBe('Login')
  await act(async () => finish())
  await screen.findByText('Claim')
})

test.each([undefined, 101])(
  'when the country’s step fails, no session stays behind, also not that of %s',
  async (formerMember) => {
    jest.spyOn(console, 'error').mockImplementation(() => {})
    if (formerMember) server.signIn(formerMember)
    await openLogin(camille, { onPostLogin: () => Promise.reject(new Error('no keychain')) })
    await submit()
    await screen.findByText(formerMember ? /Your session has ended/ : /An error occurred/)
    expect(authHelpers.loggedIn()).toBe(false)
    expect(rootNavigation.getRootState()?.routes.map(({ name }) => name)).not.toContain('Dashboard')
  },
)

test('whoever has doctors signs in although their server names an unknown way to hash the password', async () => {
  server.fault({ path: '/encryption/key/algorithm', body: { algorithm: 'argon2id' } })
  await openLogin({ ...camille, navigateTo: { name: 'Claim' } }, {}, HashingLoginScreen)
  await submit()
  await screen.findByText('Claim')
})

test('an app that is closed during the country’s step opens signed out', async () => {
  const app = await openLogin(camille, { onPostLogin: () => new Promise(() => {}) })
  await submit()
  expect(authHelpers.loggedIn()).toBe(true)
  screen.unmount()
  await renderApp(app)
  await screen.findByText('Landing')
})

test.each([
  ['the same member', 101, 'Claim'],
  ['somebody else', 171, 'Dashboard'],
])('a page whose link has found an ended session opens when %s signs in again', async (_, id, shown) => {
  server.signIn(101)
  await openLogin({})
  act(() => openWhenReady('Claim'))
  await screen.findByText('Claim')
  act(reportSessionRefused)
  await screen.findByText('Landing')
  const { email } = server.world.accounts.find((account) => account.id === id)!
  act(() => rootNavigation.navigate('Login', { email, password: PASSWORD }))
  await screen.findByText('Forgot your password?')
  await submit()
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe(shown))
})

test('the return key doesn’t get past a disabled button', async () => {
  await openLogin(camille, { submitButtonDisabled: true })
  await act(async () => fireEvent(screen.getByDisplayValue(PASSWORD), 'submitEditing'))
  expect(logins()).toHaveLength(0)
})

test.each([101, undefined])(
  'before a sign-in beside %s, the form tells whose papers would go',
  async (formerMember) => {
    if (formerMember) server.signIn(formerMember)
    storage.setString(UNSENT_MESSAGES_KEY, '[]')
    await openLogin({ passwordReset: true })
    expect(screen.queryAllByText(/If somebody else logs in/)).toHaveLength(formerMember ? 1 : 0)
  },
)

test.each([
  ['a signed-in member stays in their country', 101],
  ['anybody else may change it', undefined],
])('on the way to a new password, %s', async (_, member) => {
  if (member) server.signIn(member)
  await openLogin({})
  fireEvent.press(screen.getByText('Forgot your password?'))
  await screen.findByText('Send me a link')
  expect(screen.queryAllByLabelText(/change country/).length > 0).toBe(!member)
})

test('whoever comes back with a new password finds neither the forgotten one nor its refusal', async () => {
  await openLogin({ email: camille.email, password: 'forgotten' })
  await submit()
  await screen.findByText(/don’t match/)
  fireEvent.press(screen.getByText('Forgot your password?'))
  await screen.findByText('Send me a link')
  act(() => rootNavigation.dispatch(StackActions.popTo('Login', { passwordReset: true }, { merge: true })))
  await screen.findByText('Your password has been changed')
  expect(screen.getByDisplayValue(camille.email)).toBeVisible()
  expect(screen.queryByDisplayValue('forgotten')).toBeNull()
  expect(screen.queryByText(/don’t match/)).toBeNull()
})
