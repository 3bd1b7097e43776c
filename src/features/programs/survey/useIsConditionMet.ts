import { useCallback } from 'react'
import type { MedicalAnswers } from '../conditions/medicalProfile'
import { useEvaluators } from '../conditions/useEvaluators'
import { useMedicalProfile } from '../conditions/useMedicalProfile'

/** Judges the conditions of a survey over its own answers. One that can't be evaluated doesn't hold. */
export function useIsConditionMet() {
  const { member: user } = useMedicalProfile({ enabled: false })
  const evaluators = useEvaluators()
  return useCallback(
    (condition: string | null, answers: MedicalAnswers) =>
      !condition || (evaluators?.isConditionMet(condition, answers, { user }) ?? false),
    [evaluators, user],
  )
}
