/*
 * Decides how a finished programme leads to its reward, and supplies what the look back shows. The
 * feature flag and the programme's own flow choose the next step; the stored task states give the
 * metrics, which in turn feed the conditions as variables.
 */
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { useEvaluators } from '../conditions/useEvaluators'
import type { ProgramStep } from '../destinations'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useHealthProgramSelector } from '../state/healthPrograms'
import { computeOffBoardingMetrics } from './offBoardingMetrics'

/** Whether the programme ends with a look back. */
export function useIsOffBoardingAvailable({ offBoardingFlow }: Pick<FullHealthProgram, 'offBoardingFlow'>) {
  const { isEnabled } = useFeatureFlags()
  return offBoardingFlow !== null && isEnabled('health_program_off_boarding_flow')
}

/** What comes before the reward: the look back, if there is one. */
export function useWayToReward(program: FullHealthProgram): ProgramStep {
  const params = { programSlug: program.slug }
  // Without a look back the member goes straight to the reward.
  if (!useIsOffBoardingAvailable(program)) return ['HealthProgramReward', params]
  const hasSlides = Boolean(program.offBoardingFlow?.slides.length)
  // A flow with an empty list of slides skips them and begins at the effectiveness step.
  return [hasSlides ? 'HealthProgramOffBoarding' : 'HealthProgramOffBoardingEffectiveness', params]
}

export function useComputeProgramOffBoardingMetrics(program: FullHealthProgram) {
  const taskStates = useHealthProgramSelector(
    ({ healthPrograms }) => healthPrograms[program.slug]?.taskStates,
  )
  // With no stored state, the days fall back to the number of tasks.
  return computeOffBoardingMetrics(program, taskStates ?? {})
}

/** A condition with a slip in it doesn't hold. */
export function useEvaluateConditionForProgramOffBoarding(program: FullHealthProgram) {
  const { totalDays, totalMinutes } = useComputeProgramOffBoardingMetrics(program)
  const evaluators = useEvaluators()
  const { conditionAliases: aliases } = program
  const extraVariables = { number_days: totalDays, time_spent: totalMinutes }
  // As long as there are no evaluators, every condition counts as not met.
  return (condition: string | null) =>
    evaluators?.isConditionMet(condition, [], { aliases, extraVariables }) ?? false
}
