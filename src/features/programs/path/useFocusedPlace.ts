import type { FocusedItem } from '@/shared/common-mobile/progress-path/statuses'
import type { FullHealthProgram } from '../program/HealthProgram'
import { DONE_TASK_STATUSES } from '../state/HealthProgramState'
import { useActiveTask } from '../state/useActiveTask'
import { getCurrentDayIndexWithEvents, getProgressPathItemCount } from './places'

/** The day that the member has reached. Once all are over, the end of the path. */
export function useFocusedPlace(program: FullHealthProgram): FocusedItem {
  const { task, taskStatus } = useActiveTask(program)
  if (!task) return { index: getProgressPathItemCount(program, Infinity) - 1, status: 'done' }
  return {
    index: getCurrentDayIndexWithEvents(program, task.day),
    status: DONE_TASK_STATUSES.includes(taskStatus) ? 'done' : 'active',
  }
}
