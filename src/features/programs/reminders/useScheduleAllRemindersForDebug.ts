import { useHealthProgram } from '@/api-sdk/content/programs'
import type { FullHealthProgram, HealthProgramTask } from '../program/HealthProgram'
import { planEveryReminder } from './everyReminder'
import { useScheduleReminders } from './useScheduleReminders'

/** An event that is much longer would be refused. */
const GROUP_SIZE = 8

/** For testers: sends every reminder of a programme within seconds, and tells how many there are. */
export function useScheduleAllRemindersForDebug(program: FullHealthProgram) {
  const content = useHealthProgram({ programSlug: program.slug }).data
  const { scheduleReminders } = useScheduleReminders(program)

  return {
    scheduleAllRemindersForDebug(task: HealthProgramTask) {
      if (!content?.notifications) return undefined
      const reminders = planEveryReminder(content, new Date())
      for (let start = 0; start < reminders.length; start += GROUP_SIZE)
        scheduleReminders(task, reminders.slice(start, start + GROUP_SIZE))
      return reminders.length
    },
  }
}
