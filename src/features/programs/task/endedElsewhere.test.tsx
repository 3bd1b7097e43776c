import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { useEffect } from 'react'
import { Text } from 'react-native'
import { useDispatch } from 'react-redux'
import { ClinicProvider } from '@test/clinic'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { useFeatureFlagsQuery } from '@/api-sdk/fr/featureFlags'
import { useUpdateUserPreventionConsentMutation } from '@/api-sdk/fr/profile/consents'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { healthExerciseReducer } from '../exercises/healthExercises'
import { programFeatures } from '../features'
import { healthProgramActions, healthProgramReducer, useHealthProgramSelector } from '../state/healthPrograms'

const server = withLocalServer()
const programSlug = 'back-pain'
/** Takes over what the server has of another phone. */
let learn: (currentDay: number) => void
let changeConsent: (accepted: boolean) => Promise<unknown>

function Space() {
  const dispatch = useDispatch()
  const state = useHealthProgramSelector(({ healthPrograms }) => healthPrograms[programSlug])
  const { mutateAsync } = useUpdateUserPreventionConsentMutation()
  useEffect(() => {
    changeConsent = (accepted) => mutateAsync({ accepted })
    learn = (currentDay) =>
      dispatch(healthProgramActions.sync({ programSlug, updatedFields: { status: 'enrolled', currentDay } }))
    learn(3)
  }, [dispatch, mutateAsync])
  return <Text>{`Space, day ${state?.currentDay}`}</Text>
}

async function openDay(taskId: string) {
  server.signIn(101)
  openLater('SpaceScreen')
  const EmergencyResources = screenOf(() => null)
  const app = testApp([...programFeatures, { routes: { SpaceScreen: screenOf(Space), EmergencyResources } }])
  const reducers = { healthPrograms: healthProgramReducer, healthExercises: healthExerciseReducer }
  const store = { ...app.store, reducers: { ...app.store.reducers, ...reducers } }
  await renderApp({ ...app, store, Provider: ClinicProvider, useFlagsQuery: useFeatureFlagsQuery })
  await screen.findByText('Space, day 3')
  act(() => rootNavigation.navigate('HealthProgramTask', { programSlug, taskId }))
}

test('a day that was ended on another phone gives way to the present one', async () => {
  await openDay('t-3')
  await screen.findByText('Start')
  act(() => learn(5))
  expect(await screen.findByText('Space, day 5')).toBeOnTheScreen()
  expect(rootNavigation.getCurrentRoute()?.name).toBe('SpaceScreen')
})

test('the way back from an exercise leads to its day, and on to where that was opened', async () => {
  await openDay('t-5')
  act(() => rootNavigation.navigate('HealthProgramSummary', { programSlug }))
  act(() => rootNavigation.navigate('HealthProgramTask', { programSlug, taskId: 't-3' }))
  await waitFor(() => {
    fireEvent.press(screen.getByText('Start'))
    expect(rootNavigation.getCurrentRoute()?.name).toBe('HealthProgramLiveExercisePlayer')
  })
  for (const name of ['HealthProgramTask', 'HealthProgramSummary']) {
    act(() => rootNavigation.goBack())
    await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe(name))
  }
})

test('a day that is read begins with a word of encouragement, and whoever feels worse after it finds emergency numbers', async () => {
  await openDay('t-5')
  await waitFor(() => {
    fireEvent.press(screen.getByText('Start'))
    screen.getByText('Take your time.')
  })
  await waitFor(() => {
    // For a moment, the buttons take no second tap.
    fireEvent.press(screen.getByText('I’m done'))
    expect(rootNavigation.getCurrentRoute()?.name).toBe('HealthProgramPostExercise')
  })
  const slider = await screen.findByLabelText('How is your back?')
  const step = () => fireEvent(slider, 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } })
  step()
  step()
  await waitFor(() => {
    fireEvent.press(screen.getByText(/^Continue$|emergency.title/))
    expect(rootNavigation.getCurrentRoute()?.name).toBe('EmergencyResources')
  })
})

test('a day can’t be done while the consent is withdrawn, and is the same afterwards', async () => {
  await openDay('t-5')
  await screen.findByText('Day 4 of 5')
  await act(() => changeConsent(false))
  expect(await screen.findByText('“My back” needs your consent')).toBeOnTheScreen()
  expect(screen.queryByText('Start')).toBeNull()
  await act(() => changeConsent(true))
  expect(await screen.findByText('Day 4 of 5')).toBeOnTheScreen()
})
