import { useEffect, useState } from 'react'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useAssignedCoach } from '../program/useAssignedCoach'
import { useProgramWithSlug } from '../program/useProgramWithSlug'
import { isUnderWay, useReadPrograms } from '../state/healthPrograms'
import { NO_REMINDER } from './planReminders'
import { useCancelReminders } from './useCancelReminders'
import { useScheduleRemindersForDay } from './useScheduleRemindersForDay'

interface Props {
  slugs: readonly string[]
  /** Nobody may have been told that the member wants no more of them. */
  tellsEnd?: boolean
}

/**
 * Reminders are written when they are planned, so after a change of language all of them are planned once more, as are
 * those of a day that was finished elsewhere. They have ended with the member's consent, and come back with it.
 */
export const RemindersAnew = ({ slugs, tellsEnd = false }: Props) =>
  slugs.map((slug) => <OfProgram key={slug} slug={slug} tellsEnd={tellsEnd} />)

function OfProgram({ slug, tellsEnd }: { slug: string; tellsEnd: boolean }) {
  const program = useProgramWithSlug(slug)
  if (!program) return null
  return tellsEnd ? <PlannedOrEnded program={program} /> : <Planned program={program} />
}

function PlannedOrEnded({ program }: { program: FullHealthProgram }) {
  const state = useReadPrograms()()[program.slug]
  const [haveEnded] = useState(
    !state ||
      !isUnderWay(state) ||
      state.preferredNotificationTimeInMinutes === NO_REMINDER ||
      state.currentDay > program.tasks.length,
  )
  return haveEnded ? <Ended program={program} /> : <Planned program={program} />
}

function Ended({ program }: { program: FullHealthProgram }) {
  const { cancelReminders } = useCancelReminders(program)
  useEffect(() => cancelReminders(), [cancelReminders])
  return null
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
