import { useMemo } from 'react'
import type { ExerciseRecord } from '@/api-sdk/content/programExercises'
import type { CustomHealthProgramRecord } from '@/api-sdk/content/programs'
import { onSignOut } from '@/foundation/signOut'
import { useLanguage } from '@/foundation/texts'
import type { Member } from '../conditions/medicalProfile'
import { useEvaluators } from '../conditions/useEvaluators'
import { useMedicalProfile } from '../conditions/useMedicalProfile'
import { useHealthProgramSelector } from '../state/healthPrograms'
import { hasCompletedSurvey } from '../survey/hasCompletedSurvey'
import type { HealthProgram } from './HealthProgram'
import { personalizeProgram, type ProgramOf, type ProgramRecord } from './personalizeProgram'

/** All screens share one result, and a member's tasks don't change under them while they follow a programme. */
const built = new Map<string, HealthProgram>()
onSignOut(() => built.clear())

const versions = new WeakMap<object, number>()
let latestVersion = 0
/** Tells what the editors have corrected from what was there before. */
function versionOf(record: object) {
  const version = versions.get(record) ?? ++latestVersion
  versions.set(record, version)
  return version
}

/** Gives nothing until the member's profile and the evaluators are there. */
export function useBuildPersonalizedProgram() {
  const language = useLanguage()
  const { traits } = useMedicalProfile()
  const evaluators = useEvaluators()
  const states = useHealthProgramSelector(({ healthPrograms }) => healthPrograms)

  return useMemo(() => {
    if (!traits || !evaluators) return undefined

    return function build<Program extends ProgramRecord>(
      program: Program,
      customProgram: CustomHealthProgramRecord | undefined,
      user: Member,
      exercises: readonly ExerciseRecord[],
    ) {
      const state = states[program.slug]
      const hasDoneSurvey = hasCompletedSurvey(program, traits)
      const key = JSON.stringify({
        program: versionOf(program),
        customProgram: customProgram && versionOf(customProgram),
        overriddenSegmentSlug: state?.overriddenSegmentSlug,
        userId: user.id,
        programStateChangedAt: state?.updatedAt,
        hasDoneSurvey,
        customTasks: state?.customTasks,
        healthProgramExercises: exercises,
        language,
      })
      const options = { user, aliases: program.conditionAliases }
      // The programme's own answers come last, so they win: another survey's would exchange the days of one under way.
      const own = traits.filter(({ sourceType }) => sourceType === program.surveyMedicalProfileSourceType)
      const isMet = (condition: string) => evaluators.isConditionMet(condition, [...traits, ...own], options)
      const result =
        built.get(key) ??
        personalizeProgram(program, { customProgram, state, exercises, ...(hasDoneSurvey && { isMet }) })
      built.set(key, result)
      return result as ProgramOf<Program>
    }
  }, [language, traits, evaluators, states])
}
