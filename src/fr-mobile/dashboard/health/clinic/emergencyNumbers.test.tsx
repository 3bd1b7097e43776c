import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'

jest.setTimeout(120_000)
const server = withLocalServer()
const slowly = { timeout: 60_000 }

test('whoever tells an exercise’s assistant what weighs on them finds people to call, and comes back to their words', async () => {
  server.signIn(160)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  // The numbers are open already, below the exercise.
  act(() => rootNavigation.navigate('EmergencyResources'))
  const exercise = { programSlug: 'move-better', taskId: 'mb-7', exerciseId: 'ai-1' }
  act(() => rootNavigation.navigate('HealthProgramAIExercise', exercise))
  await screen.findByText(/Hello Paul/, {}, slowly)

  fireEvent.press(screen.getByText('Need help right now?'))
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('EmergencyResources'), slowly)
  expect(await screen.findAllByText(/Call 3114/, {}, slowly)).not.toHaveLength(0)
  act(() => rootNavigation.goBack())
  expect(await screen.findByText(/Hello Paul/, {}, slowly)).toBeOnTheScreen()
})
