import type { FocusedItem } from '@/shared/common-mobile/progress-path/statuses'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useProgramStatus } from '../program/useProgramStatus'
import { DONE_TASK_STATUSES } from '../state/HealthProgramState'
import { useActiveTask } from '../state/useActiveTask'
import { getCurrentDayIndexWithEvents, getProgressPathItemCount } from './places'

/** The day that the member has reached, and what follows it once it is done. Once all are over, the end of the path. */
export function useFocusedPlace(program: FullHealthProgram): FocusedItem {
  const { task, taskStatus } = useActiveTask(program)
  const isEnrolled = useProgramStatus().getProgramStatus(program) === 'enrolled'
  if (!task) return { index: getProgressPathItemCount(program, Infinity) - 1, status: 'done' }
  const isDone = DONE_TASK_STATUSES.includes(taskStatus)
  return {
    index: getCurrentDayIndexWithEvents(program, task.day, isDone && isEnrolled),
    status: isDone ? 'done' : 'active',
  }
}
