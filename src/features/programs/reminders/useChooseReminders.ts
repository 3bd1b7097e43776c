import type { FullHealthProgram } from '../program/HealthProgram'
import { useCancelReminders } from './useCancelReminders'
import { usePreferredReminderTime } from './usePreferredReminderTime'
import { useScheduleRemindersForDay } from './useScheduleRemindersForDay'

/**
 * Keeps when the member wants to be reminded, and plans the reminders anew at once. Without a time or without a
 * weekday there are none. Tells whether there are any.
 */
export function useChooseReminders(program: FullHealthProgram) {
  const { setPreferredReminderTime } = usePreferredReminderTime(program)
  const { scheduleRemindersAnew } = useScheduleRemindersForDay(program)
  const { cancelReminders } = useCancelReminders(program)

  return (daysOfWeek: readonly number[], time: Date | null) => {
    setPreferredReminderTime(daysOfWeek, time)
    const isWanted = time !== null && daysOfWeek.length > 0
    if (isWanted) scheduleRemindersAnew()
    else cancelReminders()
    return isWanted
  }
}
