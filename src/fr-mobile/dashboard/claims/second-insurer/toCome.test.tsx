import { act, fireEvent, screen } from '@testing-library/react-native'
import { day } from '@local-server/http'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'

jest.setTimeout(90_000)
const server = withLocalServer()

test.each([
  ['next month', 20, /^Nothing changes before/],
  ['last month', -20, /^During this period/],
])('of a second insurer from %s on, the member reads from when it counts', async (_, start, news) => {
  server.signIn(101)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, { timeout: 25_000 })
  act(() => rootNavigation.navigate('SurcoDeclarationPeriod', { insuranceProfileId: 202 }))
  const since = await screen.findByLabelText('Since')
  fireEvent.changeText(since, day(start).split('-').reverse().join('/'))
  fireEvent.press(screen.getByText('Declare this period'))
  expect(await screen.findByText(news)).toBeVisible()
})
