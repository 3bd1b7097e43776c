import { act, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { linkInbox } from '@/platform/linkInbox'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../FrApp'

jest.setTimeout(60_000)
const server = withLocalServer()
const slowly = { timeout: 25_000 }
const shown = () => rootNavigation.getCurrentRoute()?.name
const follow = (token: string) => act(() => rootNavigation.navigate('EmployeeInviteLoggedIn', { token }))

test('whoever is signed in reads how to use an invitation, unless it is over', async () => {
  server.signIn(140)
  await renderApp(FrApp)
  await waitFor(() => expect(shown()).toBe('InsuranceTab'), slowly)
  follow('fr-employee-cancelled')
  expect(shown()).toBe('EmployeeInviteLoggedIn')
  await waitFor(() => expect(shown()).toBe('InsuranceTab'), slowly)
  for (const token of ['fr-employee-1', 'fr-employee-expired']) {
    follow(token)
    expect(await screen.findByText(/malik\.benali@example\.test, and we’ll add/, {}, slowly)).toBeVisible()
    act(() => rootNavigation.goBack())
  }
  // Of one that it accepts, the server may say nothing.
  server.fault({ path: '/users/employee_from_invite', body: null })
  follow('another')
  expect(await screen.findByText(/malik\.benali@example\.test, and we’ll add/, {}, slowly)).toBeVisible()
})

test('so does an account without tabs, such as that of somebody whose exemption has ended', async () => {
  server.signIn(147)
  await renderApp(FrApp)
  await waitFor(() => expect(shown()).toBe('EndedExempted'), slowly)
  act(() => linkInbox.put({ uri: 'kivomobile://employee-signup/fr-employee-1', isFromApp: true }))
  expect(await screen.findByText(/and we’ll add/, {}, slowly)).toBeVisible()
  act(() => rootNavigation.goBack())
  expect(shown()).toBe('EndedExempted')
})

test('a relative’s invitation can’t be added to the account that is open', async () => {
  server.signIn(147)
  await renderApp(FrApp)
  await waitFor(() => expect(shown()).toBe('EndedExempted'), slowly)
  act(() => linkInbox.put({ uri: 'kivomobile://beneficiary-signup?token=fr-beneficiary-1', isFromApp: true }))
  await screen.findByText('Log out to use this invitation', {}, slowly)
  expect(screen.queryByText(/and we’ll add/)).toBeNull()
})

test('whoever is covered by a relative has used theirs, and only opens the app', async () => {
  server.signIn(102)
  await renderApp(FrApp)
  await waitFor(() => expect(shown()).toBe('InsuranceTab'), slowly)
  act(() => rootNavigation.navigate('EmployeeInviteLoggedIn', { token: 'spent', isFromRelative: true }))
  await waitFor(() => expect(shown()).toBe('InsuranceTab'), slowly)
})
