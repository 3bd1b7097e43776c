import type { ConditionAlias } from '@/api-sdk/content/programs'
import type { HealthSurveyItem } from '@/api-sdk/content/surveys'
import { useIsUnfinished } from '@/shared/common-mobile/navigation/unfinished'
import type { MedicalAnswers } from '../conditions/medicalProfile'
import { useMedicalProfile } from '../conditions/useMedicalProfile'
import { withdrawAnswers } from './answers'
import { useSurvey } from './context'
import { answersOf, itemAfter, questionBefore, wayTo } from './steps'
import { useIsConditionMet } from './useIsConditionMet'

/** One page's place in its survey: what was answered before it, and the ways on and back. */
export function useSurveyItem(
  items: readonly HealthSurveyItem[],
  itemId: string,
  sourceType: string,
  aliases?: readonly ConditionAlias[],
) {
  const { way, isOver, setWay } = useSurvey()
  const isMet = useIsConditionMet(aliases)
  const { traits = [] } = useMedicalProfile()
  const before = wayTo(items, way, itemId)
  const previousAnswers = answersOf(before)
  // Whoever has gone back to the start begins anew, so nothing is left to keep open.
  useIsUnfinished(!isOver && Object.keys(previousAnswers).length > 0)

  return {
    previousAnswers,
    previousQuestion: questionBefore(items, way, itemId),
    /** Gives all answers so far, as they are to be sent, and the next item unless this was the last. */
    pass(answers: MedicalAnswers) {
      const passed = [...before, { itemId, answers }]
      const all = answersOf(passed)
      const next = itemAfter(items, itemId, all, isMet)
      setWay(passed, !next)
      return { answers: { ...withdrawAnswers(items, sourceType, traits), ...all }, next }
    },
  }
}
