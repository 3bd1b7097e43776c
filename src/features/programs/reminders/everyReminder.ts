import { addSeconds } from 'date-fns/addSeconds'
import type { HealthProgramRecord } from '@/api-sdk/content/programs'
import type { HealthProgramReminder } from '@/api-sdk/content/values'
import { getRemindersFromTask, type ScheduledReminder } from './planReminders'

const FIRST_AFTER_S = 10
const DAYS_OF_INACTIVITY = 3

/** Every text of a programme once, whoever it is for, one a second. */
export function planEveryReminder(
  {
    tasks,
    postExerciseFlow,
    notifications,
  }: Pick<HealthProgramRecord, 'tasks' | 'postExerciseFlow' | 'notifications'>,
  now: Date,
): ScheduledReminder[] {
  const all = [
    ...tasks.flatMap((item) => ('slug' in item ? item.tasks : [item])).flatMap(getRemindersFromTask),
    ...(postExerciseFlow?.events ?? []).flatMap(({ reminders }) => reminders),
    ...(notifications?.reminders ?? []),
  ]
  const sameWords = (one: HealthProgramReminder) => (other: HealthProgramReminder) =>
    one.title === other.title && one.message === other.message
  return all
    .filter((one, index) => all.findIndex(sameWords(one)) === index)
    .map((notification, index) => ({
      notification,
      daysOfInactivity: DAYS_OF_INACTIVITY,
      sendAt: addSeconds(now, FIRST_AFTER_S + index),
    }))
}
