import { useMemo } from 'react'
import { getNumberOfDaysBetweenDates } from '@/foundation/dates'
import { useLatest } from '@/foundation/hooks'
import { formatOrdinal } from '@/foundation/money'
import { formatDatoImageUrl } from '@/shared/health-content/DatoImage'
import { useFormatStringWithMedicalProfile } from '../conditions/useFormatStringWithMedicalProfile'
import { getTaskPicture, getTaskTitle } from '../program/descriptions'
import type { FullHealthProgram, HealthProgramTask } from '../program/HealthProgram'
import { useAssignedCoach } from '../program/useAssignedCoach'
import { useReadPrograms } from '../state/healthPrograms'
import { useProgramTracking } from '../tracking/useProgramTracking'
import type { ScheduledReminder } from './planReminders'

const PICTURE = { width: 512, height: 512 }

/**
 * Writes reminders for the member and hands them to the service that sends them. The phone posts none itself. What
 * they say is about the member's health: it goes into this one event, and into no log.
 */
export function useScheduleReminders(program: FullHealthProgram) {
  const readStates = useReadPrograms()
  const { trackProgramEvent } = useProgramTracking(program)
  const coach = useAssignedCoach(program)
  const latest = useLatest({ program, coach, format: useFormatStringWithMedicalProfile() })

  return useMemo(
    () => ({
      scheduleReminders(task: HealthProgramTask, reminders: readonly ScheduledReminder[]) {
        const { coach, format } = latest.current
        const { slug, tasks, conditionAliases: aliases } = latest.current.program
        const state = readStates()[slug]
        const start = tasks[0] && state?.taskStates[tasks[0].id]?.firstTaskActivityDate
        const daysSinceStart = start ? getNumberOfDaysBetweenDates(start, Date.now()) : 0
        const taskPictureUrl = formatDatoImageUrl(getTaskPicture(task), PICTURE)

        const notifications = reminders.map(({ notification, daysOfInactivity, sendAt }) => {
          const { id, title, message, showsCoachPicture } = notification
          const options = {
            aliases,
            nameInLogs: `reminder ${id}`,
            extraVariables: {
              day: task.day,
              nth_day: formatOrdinal(task.day),
              days_of_inactivity: daysOfInactivity,
              days_since_start: daysSinceStart + daysOfInactivity,
              total_days: tasks.length,
              coach_name: coach?.firstName,
            },
          }
          return {
            title: title ? format(title, options) : null,
            body: format(message, options),
            pictureUrl:
              coach && showsCoachPicture ? formatDatoImageUrl(coach.picture, PICTURE) : taskPictureUrl,
            sendAt: sendAt.toISOString(),
          }
        })
        trackProgramEvent({
          name: 'health_program_reminders_scheduled',
          properties: { day: task.day, taskTitle: getTaskTitle(task), taskPictureUrl, notifications },
          keepAddresses: true,
        })
      },
    }),
    [readStates, trackProgramEvent, latest],
  )
}
