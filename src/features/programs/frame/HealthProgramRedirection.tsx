import { useEffect } from 'react'
import { ApiError } from '@/api-sdk/core'
import { useLatest } from '@/foundation/hooks'
import { useEnroll } from '../cards/useEnroll'
import { toActiveProgram, toSummary, type ProgramStep } from '../destinations'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useProgramStatus } from '../program/useProgramStatus'
import { useProgramPage } from '../program/useProgramWithSlug'
import { isPrepared } from '../state/healthPrograms'
import { useActiveTask } from '../state/useActiveTask'
import { useProgressOnThisPhone } from '../state/useProgressOnThisPhone'

interface Props {
  programSlug: string
  /** Also starts a programme that the clinic has prepared. */
  enroll?: boolean
  /** Called once, when it is known how far the member is. */
  onOpen(step: ProgramStep): void
  /** Called instead: there is no such programme, or no connection. */
  onFailure(reason: 'unknown' | 'unreachable'): void
}

/** Leads to where the member is in a programme. Draws nothing. */
export function HealthProgramRedirection({ programSlug, onFailure, ...rest }: Props) {
  const { program, queries } = useProgramPage(programSlug)
  const { error } = queries.find((query) => query.data === undefined && query.error) ?? {}
  if (program) return <OpenWhenKnown {...rest} program={program} onFailure={onFailure} />
  if (!error) return null
  const isUnknown = error instanceof ApiError && error.status === 404
  return <Once act={() => onFailure(isUnknown ? 'unknown' : 'unreachable')} />
}

interface LoadedProps extends Omit<Props, 'programSlug'> {
  program: FullHealthProgram
}

function OpenWhenKnown({ program, enroll, onOpen, onFailure }: LoadedProps) {
  const status = useProgramStatus().getProgramStatus(program)
  const { task } = useActiveTask(program)
  const startPrepared = useEnroll(program)
  const { progress } = useProgressOnThisPhone([program])

  function open() {
    if (!enroll || !isPrepared(status)) return onOpen(toActiveProgram(program, status, task))
    void startPrepared()
    onOpen(toSummary(program, { hasJustEnrolled: true }))
  }
  if (progress === 'known') return <Once act={open} />
  return progress === 'failed' && <Once act={() => onFailure('unreachable')} />
}

function Once({ act }: { act: () => void }) {
  const latest = useLatest(act)
  useEffect(() => latest.current(), [latest])
  return null
}
