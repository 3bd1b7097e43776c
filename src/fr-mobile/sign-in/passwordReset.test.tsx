import { act, fireEvent, screen } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenSaying, testApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { signIn } from '@/shared/common-mobile/sign-in/feature'
import { login } from './feature'

const server = withLocalServer()
const navigateTo = { name: 'CareEventDetail', params: { careEventId: '9001' } }
const shown = () => rootNavigation.getCurrentRoute()
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })))

/** A link of a mail has led to the sign-in, and from there the member has asked for a new password. */
beforeEach(async () => {
  const routes = { ...login.routes, Login: { load: screenSaying('Log in'), when: 'signedOut' as const } }
  const others = {
    EmployeeKnownEmailPassword: { load: screenSaying('Join'), when: 'signedOut' as const },
    AsyncContactForm: screenSaying('Contact'),
  }
  await renderApp(testApp([signIn, { ...login, routes: { ...routes, ...others } }]))
  await screen.findByText('Landing')
  act(() => rootNavigation.navigate('Login', { navigateTo }))
  act(() => rootNavigation.navigate('PasswordResetRequest', { email: 'camille.moreau@example.test' }))
  await screen.findByText('Send me a link')
  await press('Send me a link')
  await screen.findByText(/a link is on its way/)
})

test('whoever comes back from the request still gets to the page that the link asked for', async () => {
  await press('Back to log in')
  expect(shown()).toMatchObject({ name: 'Login', params: { navigateTo } })
})

test('whoever has lost the mailbox reaches a person', async () => {
  fireEvent.press(screen.getByText('Write to us'))
  await screen.findByText('Contact')
})

async function chooseNew() {
  const token = server.world.mailbox.at(-1)!.link.split('/').pop()
  act(() => rootNavigation.navigate('PasswordReset', { token }))
  fireEvent.changeText(await screen.findByLabelText('New password'), 'correct horse battery')
  await screen.findByRole('button', { name: 'OK', disabled: false })
}

test('an invitation that joins the account goes on with its new password', async () => {
  await press('Back to log in')
  const joining = { name: 'EmployeeKnownEmailPassword', params: { token: 'fr-employee-1' } }
  act(() => rootNavigation.navigate(joining.name, joining.params))
  act(() =>
    rootNavigation.navigate('PasswordResetRequest', { email: 'victor.costa@example.test', returns: true }),
  )
  await press('Send me a link')
  await screen.findByText(/a link is on its way/)
  await press('Back to log in')
  expect(shown()).toMatchObject(joining)
  await chooseNew()
  await press('OK')
  expect(shown()).toMatchObject(joining)
})

test('whoever follows a link that has served already can ask for another', async () => {
  act(() => rootNavigation.navigate('PasswordReset', { token: 'spent' }))
  fireEvent.changeText(await screen.findByLabelText('New password'), 'correct horse battery')
  await screen.findByRole('button', { name: 'OK', disabled: false })
  await press('OK')
  await press('Get a new link')
  await screen.findByRole('button', { name: 'Send me a link' })
  act(() => rootNavigation.goBack())
  expect(shown()).toMatchObject({ name: 'Login', params: { navigateTo } })
})

describe('the new password', () => {
  beforeEach(chooseNew)

  test('stays typed without a connection, and the link stays good', async () => {
    server.offline = true
    await press('OK')
    await screen.findByText(/didn’t answer/)
    server.offline = false
    await press('OK')
    expect(shown()).toMatchObject({ name: 'Login', params: { navigateTo, passwordReset: true } })
  })

  test('isn’t called lost when only the answer was', async () => {
    server.fault({ path: '/password_reset', cut: 'after', times: 1 })
    await press('OK')
    await press('OK')
    await screen.findByText(/may be saved all the same/)
    await press('Back to log in')
    expect(shown()).toMatchObject({ name: 'Login', params: { navigateTo } })
  })
})
