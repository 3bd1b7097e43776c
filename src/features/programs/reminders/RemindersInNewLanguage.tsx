import { useEffect, useState } from 'react'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useAssignedCoach } from '../program/useAssignedCoach'
import { useProgramWithSlug } from '../program/useProgramWithSlug'
import { useReadPrograms } from '../state/healthPrograms'
import { NO_REMINDER } from './planReminders'
import { useScheduleRemindersForDay } from './useScheduleRemindersForDay'

/** Reminders are written when they are planned, so after a change of language all of them are planned once more. */
export function RemindersInNewLanguage() {
  const readStates = useReadPrograms()
  const [slugs] = useState(() =>
    Object.entries(readStates())
      .filter(([, state]) => (state.preferredNotificationTimeInMinutes ?? NO_REMINDER) >= 0)
      .map(([slug]) => slug),
  )
  return slugs.map((slug) => <OfProgram key={slug} slug={slug} />)
}

function OfProgram({ slug }: { slug: string }) {
  const program = useProgramWithSlug(slug)
  return program && <Planned program={program} />
}

function Planned({ program }: { program: FullHealthProgram }) {
  const { scheduleRemindersAnew } = useScheduleRemindersForDay(program)
  // Some of them name the coach.
  const isReady = Boolean(useAssignedCoach(program)) || !program.coaches.length
  useEffect(() => {
    if (isReady) scheduleRemindersAnew()
  }, [isReady, scheduleRemindersAnew])
  return null
}
