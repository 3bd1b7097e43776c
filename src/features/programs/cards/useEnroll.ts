import { useStore } from 'react-redux'
import { delay } from '@/foundation/delay'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useProgramStatus } from '../program/useProgramStatus'
import { isPrepared, ownPrograms, type HealthProgramsByMember } from '../state/healthPrograms'
import { DONE_TASK_STATUSES } from '../state/HealthProgramState'
import { getTaskStatus } from '../state/taskRules'
import { useTaskStatus } from '../state/useTaskStatus'

/** The path opens first, so that the member sees the first day being ticked off. */
const OPENING_MS = 500

/** Starts a programme that the clinic has prepared. The first day was spent on preparing it, so it is over. */
export function useEnroll(program: FullHealthProgram) {
  const store = useStore<{ healthPrograms: HealthProgramsByMember }>()
  const { updateTaskStatus } = useTaskStatus(program)
  const { getProgramStatus, updateProgramStatus } = useProgramStatus()

  return async () => {
    // One that lacks the survey or the member's consent opens its presentation first.
    if (!isPrepared(getProgramStatus(program))) return
    if (!program.shouldHideSummaryScreen) await delay(OPENING_MS)
    // What was pressed may be gone by now, and a second press or a sign-out may have come between.
    const state = ownPrograms(store.getState())[program.slug]
    if (!isPrepared(state?.status)) return
    const [first] = program.tasks
    if (first && !DONE_TASK_STATUSES.includes(getTaskStatus(first, state))) updateTaskStatus(first, 'done')
    updateProgramStatus(program, 'enrolled')
  }
}
