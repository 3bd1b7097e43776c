import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { stillOnboarding } from '@local-server/ca/members'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { useGetCapabilitiesQuery } from '@/api-sdk/ca/profile'
import { authHelpers, queryClient } from '@/api-sdk/core'
import { appState } from '@/platform/appState'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import CaApp from '../CaApp'

const server = withLocalServer()
const openRoutes = () => rootNavigation.getRootState()?.routes.map(({ name }) => name)

test('a member who has yet to accept the terms gets the onboarding over the tabs, and can log out of it', async () => {
  server.signIn(603)
  await renderApp(CaApp)
  await screen.findByText('Activate Kivo!')
  expect(openRoutes()).toEqual(['Dashboard', 'EmployeeOnboarding'])
  fireEvent.press(screen.getByText('Log out'))
  await waitFor(() => expect(openRoutes()).toEqual(['Landing']))
})

test('an onboarding that was finished on another phone closes', async () => {
  const returns = jest.spyOn(appState, 'onReturn')
  server.signIn(603)
  await renderApp(CaApp)
  await screen.findByText('Activate Kivo!')
  server.world.state(stillOnboarding).delete(603)
  act(() => returns.mock.calls.forEach(([tell]) => tell(5000)))
  await waitFor(() => expect(openRoutes()).toEqual(['Dashboard']))
})

test.each([
  ['says otherwise', {}],
  ['fails', { status: 403 }],
])('a saved answer opens no onboarding when the fresh one %s', async (_, fault) => {
  server.signIn(601)
  server.fault({ path: '*/capabilities', ...fault })
  queryClient.setQueryData(useGetCapabilitiesQuery.getKey(601), { employeeOnboarding: true })
  await renderApp(CaApp)
  await screen.findByText(/Hello sarah/)
  await waitFor(() => expect(queryClient.isFetching()).toBe(0))
  expect(openRoutes()).toEqual(['Dashboard'])
})

test.each([
  { path: '/ca/users/601', status: 403 },
  { path: '*/capabilities', status: 403 },
  { path: '*/capabilities', body: null },
])('without an answer the way out is to sign out: %j', async (fault) => {
  server.signIn(601)
  server.fault(fault)
  await renderApp(CaApp)
  await screen.findByText('Oops...')
  fireEvent.press(screen.getByText('Log out'))
  await waitFor(() => expect(openRoutes()).toEqual(['Landing']))
  expect(authHelpers.loggedIn()).toBe(false)
})

test('a failed first load can be tried again', async () => {
  server.signIn(601)
  server.fault({ path: '/ca/users/601', status: 403, times: 1 })
  await renderApp(CaApp)
  fireEvent.press(await screen.findByText('Try again'))
  await screen.findByText(/Hello sarah/)
})
