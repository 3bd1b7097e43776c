import type { HealthSpace } from '@/api-sdk/content/spaces'
import { useProgramCatalogue } from '@/features/programs/program/useAvailablePrograms'
import { useProgramStatus } from '@/features/programs/program/useProgramStatus'
import { isUnderWay, useHealthProgramSelector } from '@/features/programs/state/healthPrograms'
import { useProgressOnThisPhone } from '@/features/programs/state/useProgressOnThisPhone'

/** The programme that the member follows in a space, or else the first that it offers. */
export function useProgramOfSpace({ programs }: Pick<HealthSpace, 'programs'>) {
  const programSlugs = programs.map(({ slug }) => slug)
  const enabled = programSlugs.length > 0
  const catalogue = useProgramCatalogue({ programSlugs, enabled })
  const { getProgramStatus } = useProgramStatus()
  const { progress, request } = useProgressOnThisPhone(catalogue.programs)
  const followsOne = useHealthProgramSelector(({ healthPrograms }) =>
    programSlugs.some((slug) => isUnderWay(healthPrograms[slug])),
  )
  const begun = catalogue.programs.filter((program) => getProgramStatus(program) !== 'not-started')
  // The end of each day leads here, so a finished programme makes way for the one that goes on.
  const started = begun.find((program) => getProgramStatus(program) !== 'completed') ?? begun[0]
  // Whoever may have begun elsewhere isn't shown the programme as if it were new.
  const isUnknown = !started && (progress === 'failed' || (catalogue.hasFailed && followsOne))
  return {
    ...catalogue,
    program: started ?? (progress === 'known' ? catalogue.programs[0] : undefined),
    isStarted: Boolean(started),
    isUnknown,
    isComplete: !enabled || (catalogue.isComplete && progress !== 'awaited' && !isUnknown),
    hasFailed: catalogue.hasFailed || isUnknown,
    queries: [...catalogue.queries, request],
  }
}

export type ProgramOfSpace = ReturnType<typeof useProgramOfSpace>
