import { useState, type ReactNode } from 'react'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import type { FullHealthProgram, HealthProgramTask } from '../program/HealthProgram'
import { useProgramStatus } from '../program/useProgramStatus'
import { useProgramPage } from '../program/useProgramWithSlug'
import type { TaskOfProgram } from './feature'
import { PausedProgramScreen } from './PausedProgramScreen'

export interface ProgramTask {
  program: FullHealthProgram
  task: HealthProgramTask
}

interface Props extends TaskOfProgram {
  children(page: ProgramTask): ReactNode
}

/** Stands for a page about one day until that is there, or says that there is no such day. */
export function TaskPage({ programSlug, taskId, children }: Props) {
  const { program, queries } = useProgramPage(programSlug)
  const { getProgramStatus } = useProgramStatus()
  const task = program?.tasks.find(({ id }) => id === taskId)
  // What the editors or the clinic exchange meanwhile doesn't take the day away from who is in it.
  const [kept, setKept] = useState<ProgramTask>()
  if (program && task && kept?.task !== task) setKept({ program, task })
  const shown = task ?? (kept?.task.id === taskId ? kept.task : undefined)
  // Without the member's answers nobody knows which days are theirs, so none may be done.
  if (program && getProgramStatus(program) === 'paused') return <PausedProgramScreen program={program} />
  if (program && shown) return children({ program, task: shown })
  return <PendingPage queries={queries} mayBeGone />
}
