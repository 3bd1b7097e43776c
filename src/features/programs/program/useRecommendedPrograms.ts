import { useCallback, useMemo } from 'react'
import { useDispatch } from 'react-redux'
import type { MedicalProfile } from '../conditions/medicalProfile'
import { useEvaluators } from '../conditions/useEvaluators'
import { useMedicalProfile } from '../conditions/useMedicalProfile'
import { healthProgramActions, useHealthProgramSelector } from '../state/healthPrograms'
import type { HealthProgram } from './HealthProgram'
import { isLevelAtLeast, recommendationLevelOf, type RecommendationLevel } from './recommendation'
import { useAvailablePrograms, type ProgramOptions } from './useAvailablePrograms'
import { useProgramStatus } from './useProgramStatus'

/** Over the given answers, or else the stored profile. "unknown" while it loads. */
export function useGetRecommendationLevelForProgram() {
  const { member, traits } = useMedicalProfile()
  const evaluators = useEvaluators()
  return useCallback(
    (
      program: Pick<HealthProgram, 'recommendationConditions' | 'conditionAliases'>,
      medicalProfile?: MedicalProfile,
    ) => {
      const aliases = program.conditionAliases
      const options = { ...(member && { user: member }), aliases, ignoreErrors: true }
      return recommendationLevelOf(
        program,
        (condition) =>
          evaluators?.isConditionMet(condition, medicalProfile ?? traits ?? [], options) ?? false,
      )
    },
    [member, traits, evaluators],
  )
}

/** What the member has neither started nor dismissed, and is recommended at least so much. */
export function useRecommendedPrograms(minimumLevel: RecommendationLevel, options?: ProgramOptions) {
  const programs = useAvailablePrograms(options)
  const { getProgramStatus } = useProgramStatus()
  const getLevel = useGetRecommendationLevelForProgram()
  const states = useHealthProgramSelector(({ healthPrograms }) => healthPrograms)
  return useMemo(
    () =>
      programs.filter(
        (program) =>
          !states[program.slug]?.hasDismissedRecommendation &&
          getProgramStatus(program) === 'not-started' &&
          isLevelAtLeast(getLevel(program), minimumLevel),
      ),
    [programs, states, getProgramStatus, getLevel, minimumLevel],
  )
}

export function useDismissRecommendedProgram() {
  const dispatch = useDispatch()
  return useCallback(
    ({ slug }: Pick<HealthProgram, 'slug'>) => {
      const change = { programSlug: slug, hasDismissedRecommendation: true }
      dispatch(healthProgramActions.setHasDismissedRecommendation(change))
    },
    [dispatch],
  )
}
