import { useToday } from '@/foundation/today'
import { isBlockedByEvent } from '../events/dayEvents'
import { useMayWriteWithCoach } from '../events/useMayWriteWithCoach'
import type { HealthProgram } from '../program/HealthProgram'
import { useHealthProgramSelector } from './healthPrograms'
import { findActiveTask } from './taskRules'

/** What the member works on today, and the next task while it is locked. */
export function useActiveTask<Program extends HealthProgram>(program: Program) {
  const today = useToday()
  const state = useHealthProgramSelector(({ healthPrograms }) => healthPrograms[program.slug])
  const mayAnswer = useMayWriteWithCoach()
  return findActiveTask({
    program,
    state,
    today,
    isBlockedByEvent: (day) => isBlockedByEvent(program, state, day, mayAnswer),
  })
}
