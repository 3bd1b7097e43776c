import type { HealthProgram } from '../program/HealthProgram'
import { defaultProgramState } from './healthPrograms'
import type { HealthProgramState, HealthProgramTaskState } from './HealthProgramState'
import { findActiveTask, getTaskStatus } from './taskRules'

const TODAY = '2026-03-09'
const coach = [{ firstName: 'Noé' }]

const programWith = (fields: object) => {
  const tasks = [1, 2, 3].map((day) => ({ id: `t${day}`, day }))
  return { coaches: [], allowBingeing: false, tasks, ...fields } as unknown as HealthProgram
}

/** First worked on at noon of a day, by the phone's clock. */
const on = (day: string, taskStatus: HealthProgramTaskState['taskStatus'] = 'done') => ({
  taskStatus,
  firstTaskActivityDate: new Date(`${day}T12:00:00`).toISOString(),
})
const done = (day = TODAY) => on(day)
const skipped = on(TODAY, 'skipped')

test.each<[string, object, Partial<HealthProgramState> | undefined, string[]]>([
  ['is open, not-started', {}, undefined, ['t1', 'not-started', '', 't1']],
  ['is nothing before the enrolment', {}, { status: 'not-started' }, ['', 'not-started', '', '']],
  ['is nothing after the last day', {}, { currentDay: 4 }, ['', 'not-started', '', 't3']],
  ['waits for tomorrow', {}, { currentDay: 3, taskStates: { t2: done() } }, ['t2', 'done', 't3', 't2']],
  [
    'opens the next day',
    {},
    { currentDay: 3, taskStates: { t2: done('2026-03-08') } },
    ['t3', 'not-started', '', 't2'],
  ],
  [
    'follows at once with bingeing',
    { allowBingeing: true },
    { currentDay: 3, taskStates: { t2: done() } },
    ['t3', 'not-started', '', 't2'],
  ],
  [
    'follows a coach’s first day at once',
    { coaches: coach },
    { currentDay: 2, taskStates: { t1: done() } },
    ['t2', 'not-started', '', 't1'],
  ],
  [
    'waits after a coach’s second day',
    { coaches: coach },
    { currentDay: 3, taskStates: { t2: done() } },
    ['t2', 'done', 't3', 't2'],
  ],
  [
    'follows a skipped one at once',
    {},
    { currentDay: 3, taskStates: { t2: skipped } },
    ['t3', 'not-started', '', 't2'],
  ],
  [
    'stays open once it has begun',
    {},
    { currentDay: 3, taskStates: { t2: done(), t3: on(TODAY, 'pending') } },
    ['t3', 'pending', '', 't2'],
  ],
  [
    'is open when a day was added before one that is over',
    {},
    { currentDay: 2, taskStates: { t2: done('2026-03-08') } },
    ['t3', 'not-started', '', 't2'],
  ],
  [
    'waits for tomorrow when a day was added today',
    {},
    { currentDay: 2, taskStates: { t2: done() } },
    ['t2', 'done', 't3', 't2'],
  ],
  ['follows one without a trace', {}, { currentDay: 3 }, ['t3', 'not-started', '', 't2']],
  [
    'waits for the enrolment',
    { allowBingeing: true },
    { status: 'program-in-preparation', currentDay: 2, taskStates: { t1: done('2026-03-01') } },
    ['t1', 'done', 't2', 't1'],
  ],
  [
    'is open to testers',
    {},
    { currentDay: 3, taskStates: { t2: done() }, areAllTasksUnlocked: true },
    ['t3', 'not-started', '', 't2'],
  ],
])('the next task %s', (_, program, state, expected) => {
  const found = findActiveTask({
    program: programWith(program),
    state: state && { ...defaultProgramState, status: 'enrolled', ...state },
    today: TODAY,
    isBlockedByEvent: () => false,
  })
  const { task, taskStatus, lockedTask, lastCompletedTask } = found
  expect([task?.id ?? '', taskStatus, lockedTask?.id ?? '', lastCompletedTask?.id ?? '']).toEqual(expected)
})

test('an event after a day locks the next one, whatever the pace', () => {
  const state = {
    ...defaultProgramState,
    status: 'enrolled',
    currentDay: 3,
    taskStates: { t2: done('2026-03-08') },
  }
  const situation = { program: programWith({ allowBingeing: true }), state, today: TODAY }
  const blocked = (day: number) =>
    findActiveTask({ ...situation, isBlockedByEvent: (of) => of === day }).lockedTask?.id
  expect([blocked(1), blocked(2)]).toEqual([undefined, 't3'])
})

test('a task that was passed without a trace counts as done', () => {
  const state = { ...defaultProgramState, currentDay: 3, taskStates: { t2: skipped } }
  const statuses = [1, 2, 3].map((day) => getTaskStatus({ id: `t${day}`, day }, state))
  expect(statuses).toEqual(['done', 'skipped', 'not-started'])
})
