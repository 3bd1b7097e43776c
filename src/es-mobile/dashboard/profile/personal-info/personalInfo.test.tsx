import { act, screen, waitFor } from '@testing-library/react-native'
import { esFamilies } from '@local-server/es/families'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import EsApp from '../../../EsApp'

jest.setTimeout(120_000)
const server = withLocalServer()

test('a partner whose policy has lost its holder still opens their own details', async () => {
  const { people, byId } = server.world.state(esFamilies)
  people.splice(people.indexOf(byId(6101)!), 1)
  server.signIn(6102)
  await renderApp(EsApp)
  await waitFor(() => expect(rootNavigation.isReady()).toBe(true), { timeout: 60_000 })
  act(() => rootNavigation.navigate('UserPersonalInfo', { dependentId: 6302 }))
  await screen.findByText('andres.molina@example.test', {}, { timeout: 60_000 })
  screen.getByText('Language')
})
