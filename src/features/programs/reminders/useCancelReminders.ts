import { useMemo } from 'react'
import type { HealthProgram } from '../program/HealthProgram'
import { useProgramTracking } from '../tracking/useProgramTracking'

/** Takes back all reminders of a programme that are planned. */
export function useCancelReminders(program: HealthProgram) {
  const { trackProgramEvent } = useProgramTracking(program)
  return useMemo(
    () => ({ cancelReminders: () => trackProgramEvent({ name: 'health_program_reminders_cancelled' }) }),
    [trackProgramEvent],
  )
}
