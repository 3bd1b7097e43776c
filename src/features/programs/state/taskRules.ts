import { formatDate } from '@/foundation/dates'
import type { HealthProgram } from '../program/HealthProgram'
import { defaultProgramState } from './healthPrograms'
import {
  DONE_TASK_STATUSES,
  type HealthProgramState,
  type HealthProgramTaskStatus,
} from './HealthProgramState'

type TaskOf<Program extends HealthProgram> = Program['tasks'][number]

/** A task that was passed without a trace counts as done. */
export function getTaskStatus(
  { id, day }: { id: string; day: number },
  { taskStates, currentDay }: HealthProgramState = defaultProgramState,
): HealthProgramTaskStatus {
  const isPassed = day < currentDay
  return taskStates[id]?.taskStatus ?? (isPassed ? 'done' : 'not-started')
}

interface Situation<Program> {
  program: Program
  state: HealthProgramState | undefined
  /** "yyyy-mm-dd" */
  today: string
  /** Whether something after that day's task still keeps the next one closed. */
  isBlockedByEvent: (day: number) => boolean
}

export interface ActiveTask<Task> {
  /** What the member works on, or has just finished while the next one is locked. */
  task?: Task
  taskStatus: HealthProgramTaskStatus
  /** The next one, which opens tomorrow or after an event. */
  lockedTask?: Task
  lastCompletedTask?: Task
}

export function findActiveTask<Program extends HealthProgram>({
  program,
  state,
  today,
  isBlockedByEvent,
}: Situation<Program>): ActiveTask<TaskOf<Program>> {
  const tasks: TaskOf<Program>[] = program.tasks
  const { currentDay, taskStates, areAllTasksUnlocked } = state ?? defaultProgramState
  if (state?.status === 'not-started') return { taskStatus: 'not-started' }

  // A day that was added before the member's own puts one that is over in its place.
  const task = tasks.find(
    (one) => one.day >= currentDay && !DONE_TASK_STATUSES.includes(getTaskStatus(one, state)),
  )
  if (!task) return { taskStatus: 'not-started', lastCompletedTask: tasks.at(-1) }

  // On the first day, that day's own task.
  const lastCompletedTask = tasks[Math.max(task.day - 2, 0)] ?? task
  const { taskStatus, firstTaskActivityDate } = taskStates[lastCompletedTask.id] ?? {}
  // With a coach, the first day is short: the second may follow at once.
  const countsForToday = !program.coaches.length || lastCompletedTask.day > 1
  const isDoneForToday = countsForToday && formatDate(firstTaskActivityDate, 'yyyy-mm-dd') === today
  const mustWait = state?.status !== 'enrolled' || (isDoneForToday && !program.allowBingeing)

  // A skipped task never locks the next one, nor does one that is made up for once the next has begun.
  const hasBegun = taskStates[task.id]?.taskStatus === 'pending'
  const isLocked =
    taskStatus === 'done' &&
    !hasBegun &&
    !areAllTasksUnlocked &&
    (mustWait || isBlockedByEvent(lastCompletedTask.day))
  return isLocked
    ? { task: lastCompletedTask, taskStatus, lockedTask: task, lastCompletedTask }
    : { task, taskStatus: getTaskStatus(task, state), lastCompletedTask }
}
