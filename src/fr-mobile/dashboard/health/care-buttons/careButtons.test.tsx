import { act, fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, screenSaying, testApp } from '@test/testApp'
import { addLogSink } from '@/foundation/logger'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { serviceButtons } from '../../service-buttons/feature'
import { PreventionArticleContentCTA } from './article/PreventionArticleContentCTA'
import { PreventionArticleCoverageCTA } from './article/PreventionArticleCoverageCTA'
import { careButtons } from './feature'

const server = withLocalServer()
const preventionArticle = { id: 'a-2', trackingName: 'Getting back to sleep' }
const named = ['SleepDiary', 'EyecareAcuity', 'EyewearJourney', 'ShopTab', 'Told']

const Buttons = () => (
  <>
    {named.map((screenName) => (
      <PreventionArticleContentCTA key={screenName} {...{ screenName, preventionArticle }} />
    ))}
    <PreventionArticleCoverageCTA coverageCategory="magic" preventionArticle={preventionArticle} />
  </>
)

const Shop = ({ route }: { route: { params: object } }) => <Text>{JSON.stringify(route.params)}</Text>

async function startAs(memberId: number) {
  server.signIn(memberId)
  const routes = {
    Buttons: screenOf(Buttons),
    Told: screenSaying('Here'),
    ShopRouter: screenOf(Shop),
  }
  await renderApp(testApp([careButtons, serviceButtons, { routes }]))
  await screen.findByText('Dashboard')
}
const showButtons = () => act(() => rootNavigation.navigate('Buttons'))

test('what editors name wrongly gives a line in the log, and no button', async () => {
  // He has no access to the glasses.
  await startAs(171)
  const logged: string[] = []
  const stop = addLogSink((level, message) => level === 'error' && logged.push(message))
  showButtons()

  const button = await screen.findByRole('button', { name: 'Learn more' })
  expect(screen.getAllByRole('button')).toHaveLength(1)
  expect(logged).toEqual(['Cannot navigate to screen SleepDiary', 'CoverageCategory magic is not valid'])
  fireEvent.press(button)
  await screen.findByText('Here')
  stop()
})

test('both names that editors write for the glasses lead to their store', async () => {
  await startAs(102)
  showButtons()
  const buttons = await screen.findAllByText('Find my glasses')
  expect(buttons).toHaveLength(2)
  fireEvent.press(buttons[0]!)
  await screen.findByText('{"storeType":"glasses"}')
})
