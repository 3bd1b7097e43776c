import { act, screen } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../FrApp'
jest.setTimeout(60_000)
const server = withLocalServer()
test.each([[142, 0], [140, 1]])('%i', async (id, count) => {
  server.signIn(id)
  await renderApp(FrApp)
  await screen.findByText('Claims', {}, { timeout: 20_000 })
  act(() => rootNavigation.navigate('UserProfileTab'))
  await screen.findByText('Log out', {}, { timeout: 20_000 })
  await new Promise((done) => setTimeout(done, 1500))
  expect(screen.queryAllByText(/Teletransmission/)).toHaveLength(count)
})
