import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { linkInbox } from '@/platform/linkInbox'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import CaApp from '../CaApp'

const server = withLocalServer()
const QUESTION = 'Which email do you want to use for your account?'
const inFront = () => rootNavigation.getCurrentRoute()
const open = (token: string) => act(() => rootNavigation.navigate('EmployeeSignupEmail', { token }))

async function submit(email: string) {
  fireEvent.changeText(await screen.findByLabelText(QUESTION), email)
  fireEvent.press(screen.getByRole('button', { name: 'Next' }))
  await waitFor(() => expect(inFront()).toMatchObject({ name: 'EmployeeSignupPassword', params: { email } }))
}

test('only a submission opens the password step, with its own address and invitation', async () => {
  await renderApp(CaApp)
  await waitFor(() => expect(rootNavigation.isReady()).toBe(true))
  open('ca-invite-1')
  for (const email of ['a@example.test', 'b@example.test', 'a@example.test']) {
    await submit(email)
    act(() => rootNavigation.goBack())
  }
  expect(server.requests.filter((request) => request.endsWith('check_email'))).toHaveLength(2)

  await act(() => queryClient.invalidateQueries())
  expect(inFront()?.name).toBe('EmployeeSignupEmail')

  await submit('b@example.test')
  open('ca-invite-used')
  await screen.findByText(/has already been used/)
  act(() => rootNavigation.goBack())
  expect(inFront()).toMatchObject({ name: 'EmployeeSignupPassword', params: { token: 'ca-invite-1' } })
})

test('an invitation that a bad line has kept away can be asked for again', async () => {
  await renderApp(CaApp)
  await waitFor(() => expect(rootNavigation.isReady()).toBe(true))
  server.fault({ path: '/onboarding/person_onboarding', status: 503, times: 3 })
  open('ca-invite-1')
  fireEvent.press(await screen.findByText('Try again', {}, { timeout: 5000 }))
  await screen.findByLabelText(QUESTION)
})

test('an answer without a session opens no dashboard, and the next press does', async () => {
  await renderApp(CaApp)
  await waitFor(() => expect(rootNavigation.isReady()).toBe(true))
  open('ca-invite-1')
  await submit('a@example.test')
  server.fault({ path: '/onboarding/person_onboarding/signup', body: {}, times: 1 })
  fireEvent.changeText(await screen.findByPlaceholderText(/•/), 'correct horse battery')
  const next = await screen.findByRole('button', { name: 'Next', disabled: false })
  fireEvent.press(next)
  await screen.findByText(/An error occurred/)
  expect(inFront()?.name).toBe('EmployeeSignupPassword')
  fireEvent.press(next)
  await waitFor(() => expect(rootNavigation.getRootState()?.routes[0]?.name).toBe('Dashboard'))
})

test('whoever is signed in reads how to use an invitation, unless it is refused', async () => {
  server.signIn(601)
  await renderApp(CaApp)
  await screen.findByText(/Hello sarah/)
  const follow = (token: string) =>
    act(() => linkInbox.put({ uri: `kivomobile://ca/employee-onboarding?token=${token}`, isFromApp: true }))
  follow('ca-invite-unknown')
  expect(inFront()?.name).toBe('EmployeeInviteLoggedIn')
  await waitFor(() => expect(inFront()?.name).toBe('Home'))
  follow('ca-invite-1')
  await screen.findByText('Log out to use this invitation')
  fireEvent.press(screen.getByText('Log out'))
  await waitFor(() => expect(inFront()?.name).toBe('Landing'))
})
