import { set } from 'date-fns/set'
import { startOfHour } from 'date-fns/startOfHour'
import { useDispatch } from 'react-redux'
import type { FullHealthProgram } from '../program/HealthProgram'
import { healthProgramActions, useHealthProgramSelector } from '../state/healthPrograms'
import { EVERY_DAY, NO_REMINDER } from './planReminders'

const [EARLIEST_HOUR, LATEST_HOUR] = [8, 20]

/** The hour that has begun, unless it is early or late. */
export function getDefaultReminderTime(now = new Date()) {
  const hours = Math.min(Math.max(now.getHours(), EARLIEST_HOUR), LATEST_HOUR)
  return set(startOfHour(now), { hours })
}

const todayAt = (minutes: number) => set(new Date(), { hours: 0, minutes, seconds: 0, milliseconds: 0 })

/** When a programme reminds the member. Only the hour and the minute of a time count. */
export function usePreferredReminderTime({
  slug: programSlug,
  notifications,
}: Pick<FullHealthProgram, 'slug' | 'notifications'>) {
  const dispatch = useDispatch()
  const state = useHealthProgramSelector(({ healthPrograms }) => healthPrograms[programSlug])
  const { preferredNotificationTimeInMinutes: minutes, preferredNotificationDaysOfWeek: days } = state ?? {}
  const preferredReminderTime = minutes === undefined || minutes < 0 ? undefined : todayAt(minutes)
  const preferredReminderDaysOfWeek = days?.length ? days : undefined
  // The time was chosen on another phone, and the server keeps no weekdays.
  const areDaysUnknown = preferredReminderTime !== undefined && !preferredReminderDaysOfWeek
  return {
    /** None in place of those that the member has chosen elsewhere: one press would plan the others, too. */
    defaultReminderDaysOfWeek: areDaysUnknown ? [] : EVERY_DAY,
    defaultReminderTime: preferredReminderTime ?? getDefaultReminderTime(),
    preferredReminderDaysOfWeek,
    preferredReminderTime,
    /** The programme has reminders, and the member was never asked about them on this phone. */
    shouldConfigurePreferredReminderTime: notifications !== null && (minutes === undefined || areDaysUnknown),

    /** Without a time or without a weekday, the member wants no reminder. */
    setPreferredReminderTime(daysOfWeek: readonly number[], time: Date | null) {
      const timeInMinutes = time && daysOfWeek.length ? time.getHours() * 60 + time.getMinutes() : NO_REMINDER
      dispatch(
        healthProgramActions.setPreferredNotificationTime({
          programSlug,
          timeInMinutes,
          daysOfWeek: [...daysOfWeek],
        }),
      )
    },
  }
}
