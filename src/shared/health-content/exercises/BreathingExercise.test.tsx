import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { StandaloneBreathingExerciseRecord } from '@/api-sdk/content/exercises'
import { lockGate } from '@/platform/lockGate'
import { BreathingExercise } from './BreathingExercise'

const color = { hex: '#1c6e67' }
const rhythm = { repetitions: 1, inhale: 1, inhaleHold: 0, exhale: 2, exhaleHold: 0 }
const oneBreath = {
  __typename: 'StandaloneBreathingExerciseRecord',
  id: 'b-2',
  title: 'One breath',
  breathingSequence: [rhythm],
  backgroundGradientColorTop: color,
  backgroundGradientColorBottom: color,
} as StandaloneBreathingExerciseRecord

function open(props: { autoPlay?: boolean; exercise?: typeof oneBreath }) {
  const reports: unknown[] = []
  render(
    <BreathingExercise
      exercise={oneBreath}
      onBreathingExerciseEvent={(...report) => reports.push(report)}
      onMaxProgress={(part) => reports.push(part)}
      {...props}
    />,
  )
  return reports
}
const pass = (seconds: number) => {
  for (let second = 0; second < seconds; second++) act(() => jest.advanceTimersByTime(1000))
}
const press = (name: 'play' | 'pause') => fireEvent.press(screen.getByRole('button', { name }))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('one that starts by itself reports its start, its end and the whole part', () => {
  const reports = open({ autoPlay: true })
  pass(1)
  expect(screen.getByText('0:02')).toBeOnTheScreen()
  pass(5)
  expect(screen.getByText('0:00')).toBeOnTheScreen()
  expect(screen.getByRole('button', { name: 'play' })).toBeDisabled()
  screen.unmount()
  expect(reports).toEqual([['started', 0, 3], ['completed', 3, 3], 1])
})

test('one that the member starts, pauses and leaves reports the part that was done', () => {
  const reports = open({})
  pass(2)
  press('play')
  pass(1)
  press('pause')
  pass(2)
  press('play')
  screen.unmount()
  expect(reports).toEqual([['started', 0, 3], ['resumed', 0, 3], ['paused', 1, 3], ['resumed', 1, 3], 1 / 3])
})

test('it waits behind the lock', () => {
  lockGate.setClosed(true)
  const reports = open({ autoPlay: true })
  pass(2)
  expect(reports).toEqual([])
  act(() => lockGate.setClosed(false))
  expect(reports).toEqual([['started', 0, 3]])
})

test('an exercise without steps is over before it begins', () => {
  expect(open({ exercise: { ...oneBreath, breathingSequence: [] } })).toEqual([['completed', 0, 0]])
})
