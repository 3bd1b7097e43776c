import type { HealthProgramRecord } from '@/api-sdk/content/programs'
import type { FullHealthProgram } from '../program/HealthProgram'
import { defaultProgramState } from '../state/healthPrograms'
import type { HealthProgramState, HealthProgramTaskStatus } from '../state/HealthProgramState'
import { planEveryReminder } from './everyReminder'
import { EVERY_DAY, planReminders } from './planReminders'
import { getDefaultReminderTime } from './usePreferredReminderTime'

const reminder = (id: string, tags = '') => ({ id, title: id, message: id, tags, showsCoachPicture: false })
const taskWith = (...reminders: object[]) => ({ reminders, exercises: [{ exercise: { reminders: [] } }] })
const entry = (daysOfInactivity: number, notificationTags = 'any', usesRemindersFromActiveTask = false) => ({
  daysOfInactivity,
  notificationTags,
  usesRemindersFromActiveTask,
})

const pool = ['a', 'b', 'c'].map((id) => reminder(id, 'any'))
const program = {
  tasks: [taskWith(reminder('task-1')), taskWith(reminder('task-2')), taskWith()],
  postExerciseFlow: { events: [{ progress: '2d', reminders: [reminder('event-2')] }] },
  notifications: { startsOnDay: 1, schedule: [entry(0), entry(1), entry(3)], reminders: pool },
} as unknown as FullHealthProgram
const scheduled = (...schedule: object[]) =>
  ({ ...program, notifications: { ...program.notifications, schedule } }) as FullHealthProgram

const MONDAY = '2026-03-09'
const HALF_PAST_SIX = 18 * 60 + 30

interface Case {
  at?: string
  day?: number
  of?: FullHealthProgram
  state?: Partial<HealthProgramState>
}

function plan({ at = `${MONDAY}T10:00`, day = 1, of = program, state }: Case) {
  return planReminders({
    program: of,
    state: {
      ...defaultProgramState,
      preferredNotificationTimeInMinutes: HALF_PAST_SIX,
      preferredNotificationDaysOfWeek: [...EVERY_DAY],
      ...state,
    },
    day,
    now: new Date(at),
    random: () => 0.5,
  })
}

/** "Mon 18:30" */
const write = (date: Date) => `${date.toDateString().slice(0, 3)} ${date.toTimeString().slice(0, 5)}`
const on = (...preferredNotificationDaysOfWeek: number[]) => ({ preferredNotificationDaysOfWeek })
const ended = (begin: string, end: string, taskStatus: HealthProgramTaskStatus = 'done') => ({
  taskStates: {
    t: {
      taskStatus,
      firstTaskActivityDate: new Date(begin).toISOString(),
      lastTaskActivityDate: new Date(end).toISOString(),
    },
  },
})
const doneOnMonday = ended(`${MONDAY}T09:00`, `${MONDAY}T09:10`)

test.each<[string, Case, string]>([
  ['on the chosen weekdays', { state: on(4, 1) }, 'Mon 18:30, Thu 18:30, Mon 18:30'],
  [
    'on the chosen weekdays after a finished day',
    { at: `${MONDAY}T19:00`, state: { ...on(2, 4), ...doneOnMonday } },
    'Tue 18:30, Thu 18:30, Tue 18:30',
  ],
  [
    'never on another weekday',
    { at: `${MONDAY}T19:00`, state: { ...on(1, 3, 5), ...doneOnMonday } },
    'Wed 18:30, Fri 18:30, Mon 18:30',
  ],
  ['every day for who has chosen all', {}, 'Mon 18:30, Tue 18:30, Thu 18:30'],
  [
    'never from a phone that wasn’t told the weekdays',
    { state: { preferredNotificationDaysOfWeek: undefined } },
    'nothing',
  ],
  ['from tomorrow once the time is past', { at: `${MONDAY}T18:31` }, 'Tue 18:30, Wed 18:30, Fri 18:30'],
  ['from tomorrow once a task is done', { state: doneOnMonday }, 'Tue 18:30, Wed 18:30, Fri 18:30'],
  [
    'from tomorrow once one of an earlier day is skipped',
    { state: ended('2026-03-01T09:00', `${MONDAY}T09:00`, 'skipped') },
    'Tue 18:30, Wed 18:30, Fri 18:30',
  ],
  [
    'from today after an evening that went on past midnight',
    { at: `${MONDAY}T00:10`, state: ended('2026-03-08T23:50', `${MONDAY}T00:10`) },
    'Mon 18:30, Tue 18:30, Thu 18:30',
  ],
  [
    'from today while a task is only begun',
    { state: ended(`${MONDAY}T09:00`, `${MONDAY}T09:00`, 'pending') },
    'Mon 18:30, Tue 18:30, Thu 18:30',
  ],
  [
    'by the clock when it changes',
    { at: '2026-03-28T10:00', state: on(7) },
    'Sun 18:30, Sun 18:30, Sun 18:30',
  ],
  [
    'within a minute for testers, where a gap keeps its place',
    {
      of: scheduled(entry(0, 'none'), entry(0), entry(1)),
      state: { areFastReminderNotificationsEnabled: true },
    },
    'Mon 10:00, Mon 10:01',
  ],
  ['never for who wants none', { state: { preferredNotificationTimeInMinutes: -1 } }, 'nothing'],
  ['never for who was not asked', { state: { preferredNotificationTimeInMinutes: undefined } }, 'nothing'],
  ['never after the last day', { day: 4 }, 'nothing'],
  ['never in a programme without reminders', { of: { ...program, notifications: null } }, 'nothing'],
  [
    'never before the first day that has them',
    { of: { ...program, notifications: { ...program.notifications!, startsOnDay: 2 } } },
    'nothing',
  ],
])('reminders come %s', (_, situation, expected) => {
  const times = plan(situation)?.reminders.map(({ sendAt }) => write(sendAt))
  expect(times?.join(', ') ?? 'nothing').toBe(expected)
})

const asTask = entry(0, ' morning ,any', true)

test.each<[string, Case, string]>([
  ['each in turn', {}, 'a b c'],
  ['the one that was used least', { state: { notificationUsageCounts: { a: 2, b: 1 } } }, 'c b c'],
  ['those of the task first', { of: scheduled(asTask, asTask) }, 'task-1 a'],
  ['those of the event in place of the task’s', { of: scheduled(asTask), day: 2 }, 'event-2'],
  ['those of the pool for a task without any', { of: scheduled(asTask), day: 3 }, 'a'],
  ['nothing where no text fits', { of: scheduled(entry(0, 'none')) }, ''],
])('the texts are %s', (_, situation, expected) => {
  const planned = plan(situation)
  const ids = planned?.reminders.map(({ notification }) => notification.id) ?? []
  expect(ids.join(' ')).toBe(expected)
  const before = situation.state?.notificationUsageCounts ?? {}
  for (const id of ids)
    expect(planned?.usageCounts[id]).toBe((before[id] ?? 0) + ids.filter((one) => one === id).length)
})

test('testers get each text once, one a second', () => {
  const segment = { slug: 'neck', tasks: [taskWith(reminder('task-2'), reminder('a'))] }
  const content = { ...program, tasks: [...program.tasks, segment] } as unknown as HealthProgramRecord
  const now = new Date()
  const every = planEveryReminder(content, now)
  expect(every.map(({ notification }) => notification.id).join(' ')).toBe('task-1 task-2 a event-2 b c')
  expect(every.map(({ sendAt }) => (sendAt.getTime() - now.getTime()) / 1000)).toEqual([
    10, 11, 12, 13, 14, 15,
  ])
})

test.each([
  ['06:10', '08:00'],
  ['13:40', '13:00'],
  ['23:45', '20:00'],
])('at %s, %s is proposed', (now, expected) => {
  expect(write(getDefaultReminderTime(new Date(`${MONDAY}T${now}`)))).toBe(`Mon ${expected}`)
})
