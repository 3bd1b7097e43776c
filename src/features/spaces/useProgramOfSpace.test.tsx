import { fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { useFeatureFlagsQuery } from '@/api-sdk/fr/featureFlags'
import { healthProgramReducer } from '@/features/programs/state/healthPrograms'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useProgramOfSpace } from './useProgramOfSpace'

const server = withLocalServer()

test('on a new phone, a member whose progress can’t be fetched reads so, and finds their programme at the next try', async () => {
  const programs = [{ slug: 'back-pain' }] as never
  function Space() {
    const { program, isStarted, isComplete, queries } = useProgramOfSpace({ programs })
    if (!isComplete) return <PendingSection queries={queries} />
    return <Text>{`${program?.slug}, ${isStarted ? 'under way' : 'new'}`}</Text>
  }
  server.signIn(101)
  server.fault({ path: '/health_programs/sync', status: 400, times: 1 })
  openLater('Space')
  const app = testApp([{ routes: { Space: screenOf(Space) } }])
  const store = { ...app.store, reducers: { ...app.store.reducers, healthPrograms: healthProgramReducer } }
  await renderApp({ ...app, store, useFlagsQuery: useFeatureFlagsQuery })

  fireEvent.press(await screen.findByText('Try again'))
  expect(await screen.findByText('back-pain, under way')).toBeOnTheScreen()
})
