import { screen } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { stepCounter } from '@/platform/stepCounter'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { walkFeatures } from '../features'
import { WalkingChallengeShowcaseCard } from './WalkingChallengeShowcaseCard'
import { WalkingChallengeWidgetCard } from './WalkingChallengeWidgetCard'

const server = withLocalServer()

test('a phone that forgets a refusal still tells a walker so, and the invitation needs no name', async () => {
  jest.mocked(stepCounter.authorizationStatus).mockResolvedValue('unknown')
  server.fault({ path: '/gamification/walking_challenge/user_info', status: 400 })
  server.signIn(101)
  openLater('Cards')
  const Cards = screenOf(() => (
    <>
      <WalkingChallengeWidgetCard open={() => {}} />
      <WalkingChallengeShowcaseCard open={() => {}} />
    </>
  ))
  await renderApp(testApp([...walkFeatures, { routes: { Cards } }], { locales: ['en-FR'] }))
  expect(await screen.findByText('Kivo doesn’t see your steps')).toBeOnTheScreen()
  expect(await screen.findByText('Your steps are worth something')).toBeOnTheScreen()
})
