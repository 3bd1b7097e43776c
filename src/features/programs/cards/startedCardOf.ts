import type { HealthProgramStatus } from '../state/HealthProgramState'
import type { ActiveTask } from '../state/taskRules'

export type StartedCard<Task> =
  { name: 'inConstruction' | 'locked' | 'active'; task: Task } | { name: 'enrollment' | 'reward' }

/** The one card that stands for a programme that the member follows. Nothing when there is nothing to do. */
export function startedCardOf<Task>(
  status: HealthProgramStatus,
  { task, lockedTask }: Pick<ActiveTask<Task>, 'task' | 'lockedTask'>,
): StartedCard<Task> | undefined {
  if (status === 'program-in-preparation' && lockedTask) return { name: 'inConstruction', task: lockedTask }
  if (status === 'program-ready') return { name: 'enrollment' }
  if (status === 'completed') return { name: 'reward' }
  if (lockedTask) return { name: 'locked', task: lockedTask }
  return task && { name: 'active', task }
}
