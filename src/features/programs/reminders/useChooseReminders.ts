import { readToday } from '@/foundation/dates'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useReadPrograms } from '../state/healthPrograms'
import { hasEndedTaskOn } from './planReminders'
import { useCancelReminders } from './useCancelReminders'
import { usePreferredReminderTime } from './usePreferredReminderTime'
import { useScheduleRemindersForDay } from './useScheduleRemindersForDay'

/**
 * Keeps when the member wants to be reminded, and plans the reminders anew at once. Without a time or without a
 * weekday there are none. Tells whether there are any.
 */
export function useChooseReminders(program: FullHealthProgram) {
  const readStates = useReadPrograms()
  const { setPreferredReminderTime } = usePreferredReminderTime(program)
  const { scheduleRemindersForDay } = useScheduleRemindersForDay(program)
  const { cancelReminders } = useCancelReminders(program)

  return (daysOfWeek: readonly number[], time: Date | null) => {
    setPreferredReminderTime(daysOfWeek, time)
    const isWanted = time !== null && daysOfWeek.length > 0
    const state = readStates()[program.slug]
    if (!isWanted) cancelReminders()
    else if (state) scheduleRemindersForDay(state.currentDay, hasEndedTaskOn(readToday(), state))
    return isWanted
  }
}
