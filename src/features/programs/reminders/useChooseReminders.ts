import { useState } from 'react'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { useNotificationPermission } from '@/shared/common-mobile/notifications/useNotificationPermission'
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

/** What the picker of a reminder time holds until it is kept. `onChosen` hears whether reminders can't arrive. */
export function useReminderChoice(program: FullHealthProgram, onChosen: (areMuted: boolean) => void) {
  const { guard } = useSendGuard()
  const chooseReminders = useChooseReminders(program)
  const { hasNotificationPermission } = useNotificationPermission()
  const { preferredReminderDaysOfWeek, preferredReminderTime } = usePreferredReminderTime(program)
  const [daysOfWeek, setDaysOfWeek] = useState<readonly number[] | undefined>(preferredReminderDaysOfWeek)
  const [time, setTime] = useState(preferredReminderTime)

  function onChange(newDays: readonly number[], newTime: Date) {
    setDaysOfWeek(newDays)
    setTime(newTime)
  }
  const choose = (chosenTime: Date | null) =>
    guard(() => {
      const hasReminders = chooseReminders(daysOfWeek ?? [], chosenTime)
      onChosen(hasReminders && hasNotificationPermission === false)
      return DONE
    })
  return { picker: { program, daysOfWeek, time, onChange }, choose }
}
