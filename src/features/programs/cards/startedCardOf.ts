import type { HealthProgramStatus } from '../state/HealthProgramState'
import type { ActiveTask } from '../state/taskRules'

export type StartedCard<Task, Event> =
  | { name: 'inConstruction' | 'locked' | 'active'; task: Task }
  | { name: 'event'; event: Event; task: Task }
  | { name: 'paused' | 'enrollment' | 'reward' }

/** The one card that stands for a programme that the member follows. Nothing when there is nothing to do. */
export function startedCardOf<Task, Event>(
  status: HealthProgramStatus,
  { task, lockedTask }: Pick<ActiveTask<Task>, 'task' | 'lockedTask'>,
  /** What waits since the last day, if the member has a coach for it. */
  event: Event | undefined,
): StartedCard<Task, Event> | undefined {
  if (status === 'paused') return { name: 'paused' }
  if (status === 'program-in-preparation' && lockedTask) return { name: 'inConstruction', task: lockedTask }
  if (status === 'program-ready') return { name: 'enrollment' }
  if (status === 'completed') return { name: 'reward' }
  if (lockedTask && event) return { name: 'event', event, task: lockedTask }
  if (lockedTask) return { name: 'locked', task: lockedTask }
  return task && { name: 'active', task }
}
