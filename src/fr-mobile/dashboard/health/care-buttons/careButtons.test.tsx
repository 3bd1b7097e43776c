import { act, fireEvent, screen } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, screenSaying, testApp } from '@test/testApp'
import { addLogSink } from '@/foundation/logger'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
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

test('what editors name wrongly gives a line in the log, and no button', async () => {
  server.signIn(101)
  const routes = { Buttons: screenOf(Buttons), Told: screenSaying('Here') }
  await renderApp(testApp([careButtons, { routes }]))
  await screen.findByText('Dashboard')
  const logged: string[] = []
  const stop = addLogSink((level, message) => level === 'error' && logged.push(message))
  act(() => rootNavigation.navigate('Buttons'))

  const button = await screen.findByRole('button', { name: 'Learn more' })
  expect(screen.getAllByRole('button')).toHaveLength(1)
  expect(logged).toEqual(['Cannot navigate to screen SleepDiary', 'CoverageCategory magic is not valid'])
  fireEvent.press(button)
  await screen.findByText('Here')
  stop()
})
