import type { FullHealthProgram } from '../program/HealthProgram'
import {
  getCurrentDayIndexWithEvents,
  getEventStatusOnPath,
  getPathPlaces,
  getTaskStatusOnPath,
  isEvent,
} from './places'

type Program = Pick<FullHealthProgram, 'tasks' | 'postExerciseFlow'>

function programOf(dayCount: number, ...events: string[]) {
  const tasks = Array.from({ length: dayCount }, (_, index) => ({ day: index + 1 }))
  return { tasks, postExerciseFlow: { events: events.map((progress) => ({ progress })) } } as Program
}

const order = (program: Program, maxItems = 20, showEvents = true) =>
  getPathPlaces(program, maxItems, showEvents)
    .map((place) => (isEvent(place) ? place.progress : place.day))
    .join(' ')

test.each([
  ['each event follows its day', programOf(10, '3d', '50%'), '1 2 3 3d 4 5 50% 6 7 8 9 10'],
  ['however the editors list them', programOf(4, '100%', '1d'), '1 1d 2 3 4 100%'],
  ['two on one day keep their order', programOf(2, '1d', '0%'), '1 1d 0% 2'],
  ['before the first day and after the last', programOf(2, '9d', '0d'), '0d 1 2 9d'],
  ['one that names no day is left out', programOf(2, 'soon'), '1 2'],
  ['without events', { ...programOf(3), postExerciseFlow: null }, '1 2 3'],
])('places: %s', (_, program, expected) => {
  expect(order(program)).toBe(expected)
})

test('a path holds so many places, and may leave the events out', () => {
  expect(getPathPlaces(programOf(25, '3d'), 20)).toHaveLength(20)
  expect(order(programOf(3, '1d'), 20, false)).toBe('1 2 3')
})

test.each([
  [5, false, 5],
  [5, true, 6],
  [6, false, 7],
  [6, true, 7],
])('day %i, with its event: %s, stands at %i', (day, isEventOfDay, expected) => {
  expect(getCurrentDayIndexWithEvents(programOf(10, '3d', '50%'), day, isEventOfDay)).toBe(expected)
})

const [video, reward] = [
  { __typename: 'HealthProgramPostExerciseVideoEventRecord' },
  { __typename: 'HealthProgramPostExerciseRewardEventRecord' },
] as const

test.each([
  [4, false, 'done', 'active', 'active'],
  [5, false, 'active', 'active', 'active'],
  [6, false, 'locked', 'locked', 'active'],
  [5, true, 'active', 'loading', 'loading'],
  [6, true, 'loading', 'loading', 'loading'],
])('with place 5 in focus, place %i (being prepared: %s) is %s', (index, isLoading, task, film, prize) => {
  const focus = { index: 5, status: 'active' } as const
  expect(getTaskStatusOnPath(index, focus, isLoading)).toBe(task)
  expect(getEventStatusOnPath(video, index, focus, isLoading)).toBe(film)
  expect(getEventStatusOnPath(reward, index, focus, isLoading)).toBe(prize)
})
