import {
  DONE_TASK_STATUSES,
  type HealthProgramState,
  type HealthProgramStatus,
} from '../state/HealthProgramState'
import type { HealthProgram } from './HealthProgram'

type Program = Pick<HealthProgram, 'tasks'>

function isTaskOver(task: { id: string } | undefined, state: HealthProgramState) {
  const status = task && state.taskStates[task.id]?.taskStatus
  return status !== undefined && DONE_TASK_STATUSES.includes(status)
}

/** Also when the clinic has chosen fewer days than the member has done. */
const isOver = ({ tasks }: Program, state: HealthProgramState) =>
  isTaskOver(tasks.at(-1), state) || (tasks.length > 0 && state.currentDay > tasks.length)

/**
 * As all screens see it. A programme whose survey isn't answered, or no longer, hasn't been started. While nobody knows
 * whether it is, what is stored counts.
 */
export function programStatusOf(
  program: Program,
  state: HealthProgramState | undefined,
  hasCompletedSurvey: boolean | undefined,
): HealthProgramStatus {
  if (!state || hasCompletedSurvey === false) return 'not-started'
  return state.status === 'enrolled' && isOver(program, state) ? 'completed' : state.status
}

/**
 * Whether the member is following it. One that is still being prepared counts until its first task is over, and a paused
 * one as it did before.
 */
export function isProgramInProgress(
  program: Program,
  state: HealthProgramState | undefined,
  status: HealthProgramStatus,
) {
  const current = status === 'paused' ? programStatusOf(program, state, undefined) : status
  if (current === 'program-in-preparation') return !state || !isTaskOver(program.tasks[0], state)
  return current === 'enrolled' || current === 'program-ready'
}
