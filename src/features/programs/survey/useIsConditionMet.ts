import { useCallback } from 'react'
import type { ConditionAlias } from '@/api-sdk/content/programs'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import type { MedicalAnswers } from '../conditions/medicalProfile'
import { useEvaluators } from '../conditions/useEvaluators'

/** Judges the conditions of a survey over its own answers. One that can't be evaluated doesn't hold. */
export function useIsConditionMet(aliases?: readonly ConditionAlias[]) {
  const { data: user } = useCurrentUserQuery()
  const evaluators = useEvaluators()
  return useCallback(
    (condition: string | null, answers: MedicalAnswers) =>
      !condition || (evaluators?.isConditionMet(condition, answers, { user, aliases }) ?? false),
    [evaluators, user, aliases],
  )
}
