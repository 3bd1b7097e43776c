import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Button, Text } from 'react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { useFeatureFlagsQuery } from '@/api-sdk/fr/featureFlags'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { programTexts } from '@/features/programs/program/feature'
import { useAvailablePrograms } from '@/features/programs/program/useAvailablePrograms'
import { useProgramStatus } from '@/features/programs/program/useProgramStatus'
import { healthProgramReducer, healthProgramsShape } from '@/features/programs/state/healthPrograms'
import { useStartedPrograms, useWalkStreakData } from './progress'

const server = withLocalServer()

function Programs() {
  const [backPain] = useAvailablePrograms({ programSlugs: ['back-pain'] })
  const { updateProgramStatus } = useProgramStatus()
  const started = useStartedPrograms().map(({ title }) => title)
  return (
    <>
      <Text>{`Started: ${started.join(', ')}`}</Text>
      {backPain && <Button title="Start" onPress={() => updateProgramStatus(backPain, 'enrolled')} />}
    </>
  )
}

test('a programme counts as started from the press on', async () => {
  server.signIn(101)
  openLater('Programs')
  const app = testApp([{ routes: { Programs: screenOf(Programs) } }, programTexts])
  const store = {
    ...app.store,
    reducers: { ...app.store.reducers, healthPrograms: healthProgramReducer },
    saved: { ...app.store.saved, healthPrograms: healthProgramsShape },
  }
  await renderApp({ ...app, store, useFlagsQuery: useFeatureFlagsQuery })
  const start = await screen.findByText('Start')
  screen.getByText('Started: ')
  fireEvent.press(start)
  await screen.findByText('Started: My back')
})

test('a colleague’s streak is read by their id', async () => {
  const useStreaks = () => [useWalkStreakData(), useWalkStreakData('181')]
  const { result } = renderApiHook(server, useStreaks, { as: 101 })
  await waitFor(() =>
    expect(result.current).toEqual([
      { done: false, length: 4 },
      { done: true, length: 12 },
    ]),
  )
})
