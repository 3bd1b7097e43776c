import { useMemo } from 'react'
import { useAllLightHealthPrograms, useLightCustomHealthPrograms } from '@/api-sdk/content/programs'
import { useFeatureFlags, useFlagsQuery } from '@/shared/common-mobile/flags/useFeatureFlags'
import { useMedicalProfile } from '../conditions/useMedicalProfile'
import { isUnderWay, useHealthProgramSelector } from '../state/healthPrograms'
import { useWantProgress } from '../state/progressWanted'
import type { LightHealthProgram } from './HealthProgram'
import { isProgramInProgress } from './programStatus'
import { useBuildPersonalizedProgram } from './useBuildPersonalizedProgram'
import { useCustomExercises } from './useCustomExercises'
import { useProgramStatus } from './useProgramStatus'

export interface ProgramOptions {
  /** Only these, in this order. */
  programSlugs?: readonly string[]
  /** Also those that take no newcomers, for what must know all that a member may have begun. */
  includesClosed?: boolean
  /** False asks for no programmes. */
  enabled?: boolean
}

const nothing: LightHealthProgram[] = []
const flagOf = (slug: string) => `health_program_${slug.replaceAll('-', '_')}`

/** The programmes that the member is offered or follows, and whether all that decides on them has been answered. */
export function useProgramCatalogue({
  programSlugs,
  includesClosed = false,
  enabled = true,
}: ProgramOptions = {}) {
  useWantProgress()
  const flags = useFeatureFlags()
  const flagsQuery = useFlagsQuery()
  const { member, queries } = useMedicalProfile()
  const build = useBuildPersonalizedProgram()
  const states = useHealthProgramSelector(({ healthPrograms }) => healthPrograms)
  const customIds = Object.values(states).flatMap((state) => state?.customProgramId ?? [])

  const all = useAllLightHealthPrograms({}, { enabled })
  const customs = useLightCustomHealthPrograms({ ids: customIds }, { enabled })
  const { exercises, query: exercisesQuery } = useCustomExercises()
  const areCustomsKnown = customs.data !== undefined || !customs.isEnabled
  // Callers write their list out at each render.
  const wanted = programSlugs && JSON.stringify(programSlugs)

  const programs = useMemo(() => {
    if (!all.data || !areCustomsKnown || !exercises || !build || !member) return nothing
    const offered = all.data.filter(
      ({ slug }) => includesClosed || flags.isEnabled(flagOf(slug)) || isUnderWay(states[slug]),
    )
    const chosen = wanted
      ? (JSON.parse(wanted) as string[]).flatMap(
          (slug) => offered.find((program) => program.slug === slug) ?? [],
        )
      : offered
    return chosen.map((program) => {
      const custom = customs.data?.find(({ programSlug }) => programSlug === program.slug)
      return build(program, custom, member, exercises)
    })
  }, [
    all.data,
    areCustomsKnown,
    customs.data,
    exercises,
    build,
    member,
    flags,
    states,
    includesClosed,
    wanted,
  ])

  const isComplete = Boolean(
    build && member && all.data && areCustomsKnown && exercises && flags.areFeatureFlagsLoaded,
  )
  const needed = [...queries, all, customs, exercisesQuery, ...(flagsQuery ? [flagsQuery] : [])]
  const hasFailed = needed.some(({ data, error }) => data === undefined && error)
  return { programs, isComplete, hasFailed, queries: needed }
}

/** An empty list while they load. */
export const useAvailablePrograms = (options?: ProgramOptions) => useProgramCatalogue(options).programs

export function useInProgressPrograms(options?: ProgramOptions) {
  const programs = useAvailablePrograms(options)
  const { getProgramStatus } = useProgramStatus()
  const states = useHealthProgramSelector(({ healthPrograms }) => healthPrograms)
  return useMemo(
    () =>
      programs.filter((program) =>
        isProgramInProgress(program, states[program.slug], getProgramStatus(program)),
      ),
    [programs, states, getProgramStatus],
  )
}
