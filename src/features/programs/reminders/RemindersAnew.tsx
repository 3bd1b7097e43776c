import { useEffect } from 'react'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useAssignedCoach } from '../program/useAssignedCoach'
import { useProgramWithSlug } from '../program/useProgramWithSlug'
import { useCancelReminders } from './useCancelReminders'
import { useScheduleRemindersForDay } from './useScheduleRemindersForDay'

interface Props {
  slugs: readonly string[]
  /** False takes back all that are planned. */
  areWanted: boolean
}

/**
 * Reminders are written when they are planned, so after a change of language all of them are planned once more. They
 * end with the member's consent, and come back with it.
 */
export function RemindersAnew({ slugs, areWanted }: Props) {
  return slugs.map((slug) => <OfProgram key={slug} slug={slug} areWanted={areWanted} />)
}

function OfProgram({ slug, areWanted }: { slug: string; areWanted: boolean }) {
  const program = useProgramWithSlug(slug)
  if (!program) return null
  return areWanted ? <Planned program={program} /> : <Cancelled program={program} />
}

function Cancelled({ program }: { program: FullHealthProgram }) {
  const { cancelReminders } = useCancelReminders(program)
  useEffect(() => cancelReminders(), [cancelReminders])
  return null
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
