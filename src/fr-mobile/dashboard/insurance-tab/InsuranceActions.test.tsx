import { act, screen } from '@testing-library/react-native'
import { frMembers } from '@local-server/fr/members'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { insuranceTab } from './feature'
import { InsuranceActions } from './InsuranceActions'

const server = withLocalServer()

test('whoever has only a temporary number sends their statements from here', async () => {
  server.world.state(frMembers).byId(141)!.profile!.ntt = '2990812345678A1'
  server.signIn(141)
  const Actions = screenOf(() => <InsuranceActions open={() => () => {}} />)
  await renderApp(testApp([{ routes: { Actions }, texts: insuranceTab.texts }]))
  await screen.findByText('Dashboard')
  act(() => rootNavigation.navigate('Actions'))
  expect(await screen.findByText(/^Send\san invoice$/)).toBeVisible()
})
