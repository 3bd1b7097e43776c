import { act, fireEvent, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Button, Text } from 'react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { useFeatureFlagsQuery } from '@/api-sdk/fr/featureFlags'
import { useUpdateUserPreventionConsentMutation } from '@/api-sdk/fr/profile/consents'
import { delay } from '@/foundation/delay'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { healthExerciseReducer } from '../exercises/healthExercises'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useProgramStatus } from '../program/useProgramStatus'
import { useProgramWithSlug } from '../program/useProgramWithSlug'
import { healthProgramReducer, useHealthProgramSelector } from '../state/healthPrograms'
import { useEnroll } from './useEnroll'

const server = withLocalServer()

function Card({ program, onPress }: { program: FullHealthProgram; onPress(): void }) {
  const enroll = useEnroll(program)
  const start = () => {
    void enroll()
    void enroll()
    onPress()
  }
  return <Button title="Start" onPress={start} />
}

function Programme() {
  const program = useProgramWithSlug('back-pain')
  const { getProgramStatus, updateProgramStatus } = useProgramStatus()
  const { mutate: change } = useUpdateUserPreventionConsentMutation()
  const state = useHealthProgramSelector(({ healthPrograms }) => healthPrograms['back-pain'])
  const [hasCard, setHasCard] = useState(true)
  if (!program) return null
  return (
    <>
      <Text>{`${state?.status}, day ${state?.currentDay}, ${state?.taskStates['t-1']?.taskStatus}`}</Text>
      <Text>{getProgramStatus(program)}</Text>
      <Button title="Prepare" onPress={() => updateProgramStatus(program, 'program-ready')} />
      <Button title="Withdraw" onPress={() => change({ accepted: false })} />
      <Button title="Agree" onPress={() => change({ accepted: true })} />
      {hasCard && <Card program={program} onPress={() => setHasCard(false)} />}
    </>
  )
}

async function open() {
  server.signIn(101)
  openLater('Programme')
  const app = testApp([{ routes: { Programme: screenOf(Programme) } }])
  const reducers = { healthPrograms: healthProgramReducer, healthExercises: healthExerciseReducer }
  const store = { ...app.store, reducers: { ...app.store.reducers, ...reducers } }
  await renderApp({ ...app, store, useFlagsQuery: useFeatureFlagsQuery })

  fireEvent.press(await screen.findByText('Prepare'))
}

test('a prepared programme begins with its second day, though the card is gone by then', async () => {
  await open()
  fireEvent.press(screen.getByText('Start'))
  expect(screen.getByText('program-ready, day 1, undefined')).toBeOnTheScreen()
  expect(await screen.findByText('enrolled, day 2, done')).toBeOnTheScreen()
})

test('without the member’s consent a prepared programme waits, whatever is pressed', async () => {
  await open()
  fireEvent.press(screen.getByText('Withdraw'))
  await screen.findByText('paused')
  fireEvent.press(screen.getByText('Start'))
  await act(() => delay(600))
  fireEvent.press(screen.getByText('Agree'))
  await screen.findByText('program-ready')
  expect(screen.getByText('program-ready, day 1, undefined')).toBeOnTheScreen()
})
