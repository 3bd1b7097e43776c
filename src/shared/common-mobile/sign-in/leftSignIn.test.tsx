import { PASSWORD } from '@local-server/people'
import { act, fireEvent, screen } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { authHelpers } from '@/api-sdk/core'
import { storage } from '@/foundation/storage'
import { LAST_COUNTRY_KEY } from '../country/countries'
import { rootNavigation } from '../navigation/rootNavigation'
import { DATA_OWNER_KEY } from '../session/keptAtSignOut'
import { unsentPapers } from '../session/unsentPapers'
import { signIn } from './feature'
import { LoginScreen } from './LoginScreen'

const server = withLocalServer()
const settle = (ms = 500) => act(async () => new Promise((resolve) => setTimeout(resolve, ms)))
async function logIn(email: string) {
  act(() => rootNavigation.navigate('Login', { email, password: PASSWORD }))
  await screen.findByText('Forgot your password?')
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Log in' })))
}

beforeEach(async () => {
  const Login = screenOf(() => <LoginScreen emailPlaceholder="a@example.test" />)
  await renderApp(testApp([signIn, { routes: { Login: { load: Login, when: 'always' } } }]))
  await screen.findByText('Landing')
})

test('a sign-in that failed for one member is no way into their account for the next', async () => {
  server.fault({ method: 'POST', path: '/login', hold: 'it', status: 502, times: 1 })
  await logIn('camille.moreau@example.test')
  act(() => rootNavigation.goBack())
  await server.control('/release/it')
  await settle()
  await logIn(server.world.accounts.find(({ id }) => id === 102)!.email)
  await screen.findByText('Dashboard')
  const again = screen.queryByText('Try again')
  if (again) fireEvent.press(again)
  await settle(1500)
  expect(authHelpers.currentUserID()).toBe(102)
})

test('a sign-in that is answered late leaves the member who has signed in meanwhile', async () => {
  server.fault({ method: 'POST', path: '/login', hold: 'it', times: 1 })
  await logIn('camille.moreau@example.test')
  act(() => rootNavigation.goBack())
  await logIn(server.world.accounts.find(({ id }) => id === 102)!.email)
  await screen.findByText('Dashboard')
  await server.control('/release/it')
  await settle()
  expect(authHelpers.currentUserID()).toBe(102)
})

test.each([
  ['be', true, true],
  ['be', false, false],
  ['fr', true, false],
])(
  'after an ending in %s with unsent papers (%s), the form here says what it deletes: %s',
  async (...row) => {
    const [country, hasUnsent, isSaid] = row
    storage.setString(DATA_OWNER_KEY, '7')
    storage.setString(LAST_COUNTRY_KEY, country)
    unsentPapers.keep(hasUnsent)
    act(() => rootNavigation.navigate('Login'))
    await screen.findByText('Forgot your password?')
    expect(screen.queryByText(/messages for Kivo België .* Logging in here deletes them/) !== null).toBe(
      isSaid,
    )
  },
)
