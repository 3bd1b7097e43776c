// How far a member has come with what they follow day by day.
import { useMemo } from 'react'
import { useGetWalkStreaksQuery } from '@/api-sdk/fr/walk'
import { useAvailablePrograms, type ProgramOptions } from '@/features/programs/program/useAvailablePrograms'
import { useProgramStatus } from '@/features/programs/program/useProgramStatus'
import { getStreakData, type WalkStreakData } from '@/features/walk/progress/streak'

export function useStartedPrograms(options?: ProgramOptions) {
  const programs = useAvailablePrograms(options)
  const { getProgramStatus } = useProgramStatus()
  return useMemo(
    () => programs.filter((program) => getProgramStatus(program) !== 'not-started'),
    [programs, getProgramStatus],
  )
}

/** Without an id, the member's own. Nothing until it has arrived. */
export function useWalkStreakData(appUserId?: string): WalkStreakData | undefined {
  const { data } = useGetWalkStreaksQuery({ appUserId })
  return data && getStreakData(data)
}
