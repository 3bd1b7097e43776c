import { act, screen, waitFor } from '@testing-library/react-native'
import { frMembers } from '@local-server/fr/members'
import { day } from '@local-server/http'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../FrApp'

jest.setTimeout(60_000)
const server = withLocalServer()

test.each([
  ['about to leave is told how the cover can go on', 20, 1],
  ['who stays isn’t', null, 0],
])('an employee %s', async (_, daysLeft, rows) => {
  const { states, profile } = server.world.state(frMembers).byId(140)!
  const lastDay = daysLeft === null ? null : day(daysLeft)
  Object.assign(states[0]!, { endDate: lastDay, employeeTerminationDate: lastDay })
  Object.assign(profile!.currentPolicy!, { endDate: lastDay })
  server.signIn(140)
  await renderApp(FrApp)
  await waitFor(() => expect(rootNavigation.isReady()).toBe(true))
  act(() => rootNavigation.navigate('UserProfileTab'))
  await screen.findByText('Kivo Vert', {}, { timeout: 25_000 })
  expect(screen.queryAllByText('After your job')).toHaveLength(rows)
})

test('until when the cover can go on after a job stands beside each person', async () => {
  server.signIn(158)
  await renderApp(FrApp)
  await waitFor(() => expect(rootNavigation.isReady()).toBe(true))
  act(() => rootNavigation.navigate('UserProfileTab'))
  await screen.findByText(/^Last day of cover, at the latest: /, {}, { timeout: 25_000 })
})
