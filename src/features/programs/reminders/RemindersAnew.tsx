import { useEffect } from 'react'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useAssignedCoach } from '../program/useAssignedCoach'
import { useProgramWithSlug } from '../program/useProgramWithSlug'
import type { HealthProgramState } from '../state/HealthProgramState'
import { isUnderWay, useHealthProgramSelector } from '../state/healthPrograms'
import { NO_REMINDER } from './planReminders'
import { useCancelReminders } from './useCancelReminders'
import { useScheduleRemindersForDay } from './useScheduleRemindersForDay'

/** Plans the reminders of these programmes once more, or tells that they have ended. */
export const RemindersAnew = ({ slugs }: { slugs: readonly string[] }) =>
  slugs.map((slug) => <OfProgram key={slug} slug={slug} />)

function OfProgram({ slug }: { slug: string }) {
  const program = useProgramWithSlug(slug)
  const state = useHealthProgramSelector(({ healthPrograms }) => healthPrograms[slug])
  return program && state && <Planned program={program} haveEnded={haveEnded(program, state)} />
}

const haveEnded = ({ tasks }: FullHealthProgram, state: HealthProgramState) =>
  !isUnderWay(state) ||
  state.preferredNotificationTimeInMinutes === NO_REMINDER ||
  state.currentDay > tasks.length

function Planned({ program, haveEnded }: { program: FullHealthProgram; haveEnded: boolean }) {
  const { scheduleRemindersAnew } = useScheduleRemindersForDay(program)
  const { cancelReminders } = useCancelReminders(program)
  // Some of them name the coach.
  const isCoachKnown =
    Boolean(useAssignedCoach(program)) || !program.coaches.some(({ availability }) => availability > 0)
  useEffect(() => {
    if (haveEnded) cancelReminders()
    if (haveEnded || isCoachKnown) scheduleRemindersAnew()
  }, [haveEnded, isCoachKnown, cancelReminders, scheduleRemindersAnew])
  return null
}
