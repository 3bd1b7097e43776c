import type { ReactNode } from 'react'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import type { FullHealthProgram, HealthProgramTask } from '../program/HealthProgram'
import { useProgramPage } from '../program/useProgramWithSlug'
import type { TaskOfProgram } from './feature'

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
  const task = program?.tasks.find(({ id }) => id === taskId)
  if (program && task) return children({ program, task })
  return <PendingPage queries={queries} mayBeGone />
}
