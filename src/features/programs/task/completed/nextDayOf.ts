import type { HealthProgramStatus } from '../../state/HealthProgramState'
import type { ActiveTask } from '../../state/taskRules'

/** What follows a finished day. Nothing after the last one, and while nobody knows when the next one opens. */
export function nextDayOf<Task>(
  status: HealthProgramStatus,
  { task, lockedTask }: Pick<ActiveTask<Task>, 'task' | 'lockedTask'>,
) {
  const next = lockedTask ?? task
  const isKnown = status === 'enrolled' && next !== undefined
  return isKnown ? { task: next, isAvailableNow: !lockedTask } : undefined
}
