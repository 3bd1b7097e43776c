import { useCallback, useEffect, useState } from 'react'
import { useApiSdk } from '@/api-sdk/core'
import { useLatest } from '@/foundation/hooks'
import type { HealthProgram } from '../program/HealthProgram'
import { useProgramSurvey } from '../survey/useProgramSurvey'
import { hasBegun, useHealthProgramSelector, useReadPrograms } from './healthPrograms'
import { syncPrograms } from './syncPrograms'

/**
 * Whether this phone knows how far the member is. On a new one, whoever has answered a programme's survey has most
 * likely gone on with it elsewhere: the server is asked before the programme is proposed as if it were new.
 */
export function useProgressOnThisPhone(programs: readonly HealthProgram[]) {
  const sdk = useApiSdk()
  const readStates = useReadPrograms()
  const states = useHealthProgramSelector(({ healthPrograms }) => healthPrograms)
  const { hasCompletedSurvey } = useProgramSurvey()
  const latest = useLatest(programs)
  const [answer, setAnswer] = useState<'known' | 'failed' | 'awaited'>('awaited')
  const isInDoubt = programs.some((program) => !hasBegun(states[program.slug]) && hasCompletedSurvey(program))

  const refetch = useCallback(() => {
    const ask = () => syncPrograms(sdk, { programs: latest.current, readStates, onlyIfLocalChanges: false })
    // A run ends early when something has changed meanwhile, such as what the server sets for this member.
    return ask()
      .then((isInStep) => isInStep || ask())
      .then(
        () => setAnswer('known'),
        () => setAnswer('failed'),
      )
  }, [sdk, readStates, latest])
  useEffect(() => {
    if (isInDoubt) void refetch()
  }, [isInDoubt, refetch])

  const progress = isInDoubt ? answer : 'known'
  /** For what shows the failure of several requests, with another try. */
  const request = { data: progress === 'known' || undefined, error: progress === 'failed', refetch }
  return { progress, request }
}
