import { act, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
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
})
