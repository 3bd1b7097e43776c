import { useEffect } from 'react'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useAssignedCoach } from '../program/useAssignedCoach'
import { useProgramWithSlug } from '../program/useProgramWithSlug'
import { useScheduleRemindersForDay } from './useScheduleRemindersForDay'

/**
 * Reminders are written when they are planned, so after a change of language all of them are planned once more, as are
 * those of a day that was finished elsewhere. They have ended with the member's consent, and come back with it.
 */
export const RemindersAnew = ({ slugs }: { slugs: readonly string[] }) =>
  slugs.map((slug) => <OfProgram key={slug} slug={slug} />)

function OfProgram({ slug }: { slug: string }) {
  const program = useProgramWithSlug(slug)
  return program && <Planned program={program} />
}

function Planned({ program }: { program: FullHealthProgram }) {
  const { scheduleRemindersAnew } = useScheduleRemindersForDay(program)
  // Some of them name the coach.
  const isReady =
    Boolean(useAssignedCoach(program)) || !program.coaches.some(({ availability }) => availability > 0)
  useEffect(() => {
    if (isReady) scheduleRemindersAnew()
  }, [isReady, scheduleRemindersAnew])
  return null
}
