import { screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, testApp } from '@test/testApp'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { programFeatures } from '../features'

const server = withLocalServer()

test('an exercise that waits for its space isn’t called gone', async () => {
  // The exercise is asked for first.
  for (const hold of ['space', 'exercise']) server.fault({ path: '/outside/content', hold, times: 1 })
  server.signIn(101)
  openLater('SpaceProgramExercisePlayer', { exerciseId: 'px-1', spaceSlug: 'back-pain' })
  await renderApp(testApp([...programFeatures]))
  await waitFor(() => expect(server.requests.filter((one) => one.endsWith('/content'))).toHaveLength(2))
  await server.control('/release/exercise')
  await expect(screen.findByText(/no longer exists/, {}, { timeout: 500 })).rejects.toThrow('Unable to find')
  await server.control('/release/space')
  await screen.findByText('Cat and cow')
})
