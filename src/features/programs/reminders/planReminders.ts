import { addDays } from 'date-fns/addDays'
import { getISODay } from 'date-fns/getISODay'
import { max } from 'date-fns/max'
import { set } from 'date-fns/set'
import { startOfDay } from 'date-fns/startOfDay'
import { subHours } from 'date-fns/subHours'
import type { HealthProgramReminder } from '@/api-sdk/content/values'
import { createDate, formatDate } from '@/foundation/dates'
import { findEventOfDay } from '../events/dayEvents'
import type { FullHealthProgram, HealthProgramTask } from '../program/HealthProgram'
import { DONE_TASK_STATUSES, type HealthProgramState } from '../state/HealthProgramState'

/** From Monday. */
export const EVERY_DAY: readonly number[] = [1, 2, 3, 4, 5, 6, 7]

/** What is stored for a member who wants no reminder. */
export const NO_REMINDER = -1

/** The testers' reminders follow each other by so much. */
const FAST_STEP_MS = 20_000

export const toTagArray = (tags: string) => tags.split(',').map((tag) => tag.trim())

/** Those of the task itself, then those of its first exercise. */
export function getRemindersFromTask({
  reminders,
  exercises,
}: Pick<HealthProgramTask, 'reminders' | 'exercises'>): HealthProgramReminder[] {
  return [...reminders, ...(exercises[0]?.exercise.reminders ?? [])]
}

/** The start of the first day that is one of the given weekdays, from the date's own day on. */
export function applyPreferredDaysOfWeek(date: Date, daysOfWeek: readonly number[]) {
  const weekday = getISODay(date)
  const waits = daysOfWeek.map((day) => (day - weekday + 7) % 7)
  return addDays(startOfDay(date), Math.min(...waits))
}

export interface ScheduledReminder {
  notification: HealthProgramReminder
  daysOfInactivity: number
  sendAt: Date
}

interface Situation {
  program: Pick<FullHealthProgram, 'tasks' | 'notifications' | 'postExerciseFlow'>
  /** Holds what the member has chosen, and how often each text was used. */
  state: HealthProgramState
  /** The one of which the member is reminded. */
  day: number
  now: Date
  /** Gives a number from 0 to 1, as `Math.random` does. */
  random: () => number
}

/** When to remind the member of a day, and in which words. Nothing when they want none, or the day has none. */
export function planReminders({ program, state, day, now, random }: Situation) {
  const { notifications, tasks } = program
  const {
    preferredNotificationTimeInMinutes: minutes = NO_REMINDER,
    preferredNotificationDaysOfWeek: daysOfWeek = [],
  } = state
  const task = tasks[day - 1]
  // The server keeps the time alone. A phone that wasn't told the weekdays would ring on those that the member left out.
  if (minutes < 0 || !daysOfWeek.length) return undefined
  if (!notifications || !task || day < notifications.startsOnDay) return undefined

  const shuffle = (reminders: readonly HealthProgramReminder[]) =>
    reminders
      .map((reminder) => ({ reminder, rank: random() }))
      .sort((one, other) => one.rank - other.rank)
      .map(({ reminder }) => reminder)
  const ofTheDay = findEventOfDay(program, day)?.reminders ?? getRemindersFromTask(task)
  const usageCounts = { ...state.notificationUsageCounts }
  const usesOf = ({ id }: HealthProgramReminder) => usageCounts[id] ?? 0

  const atPreferredTime = (date: Date) =>
    set(date, { hours: Math.floor(minutes / 60), minutes: minutes % 60, seconds: 0, milliseconds: 0 })
  const today = atPreferredTime(now)
  // Who has done enough today is reminded tomorrow at the earliest.
  const first =
    hasEndedTaskOn(formatDate(now, 'yyyy-mm-dd'), state) || today < now ? addDays(today, 1) : today
  /** No reminder comes before it. */
  let earliest = startOfDay(first)

  const reminders: ScheduledReminder[] = []
  for (const [index, entry] of notifications.schedule.entries()) {
    const { daysOfInactivity, usesRemindersFromActiveTask, notificationTags } = entry
    const withTag = (tag: string) =>
      notifications.reminders.filter(({ tags }) => toTagArray(tags).includes(tag))
    const candidates = [
      ...(usesRemindersFromActiveTask ? shuffle(ofTheDay) : []),
      ...toTagArray(notificationTags).flatMap((tag) => shuffle(withTag(tag))),
    ]
    const leastUses = Math.min(...candidates.map(usesOf))
    const notification = candidates.find((reminder) => usesOf(reminder) === leastUses)
    if (!notification) continue
    usageCounts[notification.id] = leastUses + 1

    let sendAt = new Date(now.getTime() + (index + 1) * FAST_STEP_MS)
    if (!state.areFastReminderNotificationsEnabled) {
      const wanted = addDays(first, daysOfInactivity)
      sendAt = atPreferredTime(applyPreferredDaysOfWeek(max([wanted, earliest]), daysOfWeek))
      earliest = addDays(startOfDay(sendAt), 1)
    }
    reminders.push({ notification, daysOfInactivity, sendAt })
  }
  return { task, reminders, usageCounts }
}

/** A session that ends after midnight belongs to its evening, since it has opened the next day already. */
const LONGEST_SESSION_HOURS = 3

/** Whether the member has finished or skipped a task on a day, "yyyy-mm-dd". */
const hasEndedTaskOn = (day: string, { taskStates }: Pick<HealthProgramState, 'taskStates'>) =>
  Object.values(taskStates).some(
    ({ taskStatus, firstTaskActivityDate: begin = 0, lastTaskActivityDate: end = 0 }) => {
      const evening = max([createDate(begin), subHours(createDate(end), LONGEST_SESSION_HOURS)])
      return DONE_TASK_STATUSES.includes(taskStatus) && formatDate(evening, 'yyyy-mm-dd') === day
    },
  )
