import { useInProgressPrograms, useProgramCatalogue } from '@/features/programs/program/useAvailablePrograms'
import { useRecommendedPrograms } from '@/features/programs/program/useRecommendedPrograms'
import { useProgramsWithReward } from '@/features/programs/reward/useRetrieveProgramReward'
import { useProgressOnThisPhone } from '@/features/programs/state/useProgressOnThisPhone'

/** The health programmes that the member follows or has a reward from, and those that would do them good. */
export function useTabPrograms() {
  const { programs, isComplete, hasFailed, queries } = useProgramCatalogue()
  const { progress, request } = useProgressOnThisPhone(programs)
  const recommended = useRecommendedPrograms('medium')
  return {
    inProgress: [...useInProgressPrograms(), ...useProgramsWithReward(programs)],
    recommended: progress === 'known' ? recommended : [],
    queries: progress === 'failed' ? [...queries, request] : queries,
    hasFailed: hasFailed || progress === 'failed',
    isLoading: (!isComplete && !hasFailed) || progress === 'awaited',
  }
}

export type TabPrograms = ReturnType<typeof useTabPrograms>
