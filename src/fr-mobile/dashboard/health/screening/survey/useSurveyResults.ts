/*
 * Turns a list of survey answers into the results that the screening shows. The answers give the
 * score and the medical profile. Both go into the recommendation, together with the spaces where
 * the member has already started a programme. The profile also decides on the check-ups and the
 * fitting programmes.
 */
import { useCallback } from 'react'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { useAvailablePrograms } from '@/features/programs/program/useAvailablePrograms'
import { useProgramStatus } from '@/features/programs/program/useProgramStatus'
import { useGetRecommendationLevelForProgram } from '@/features/programs/program/useRecommendedPrograms'
import { getRecommendedMedicalAppointments } from './appointments'
import { getMedicalProfileFromSurveyAnswers } from './medicalProfile'
import { recommend } from './recommendation'
import { getSurveyScoreFromAnswers } from './scores'
import type { ScoredCategoryId, ScreeningResults, SurveyAnswer } from './types'

interface Outcome {
  results: ScreeningResults
  /** The category whose professional writes to the member. */
  professionalFor?: ScoredCategoryId
}

/** Gives the function that tells what answers say of this member. */
export function useSurveyResults() {
  const user = useCurrentUser()
  const programs = useAvailablePrograms()
  const { getProgramStatus } = useProgramStatus()
  const getLevel = useGetRecommendationLevelForProgram()

  // The function keeps its identity until the member's data or the programmes change, so callers
  // can list it among their own dependencies.
  return useCallback(
    (answers: readonly SurveyAnswer[]): Outcome => {
      const score = getSurveyScoreFromAnswers(answers)
      const medicalProfile = getMedicalProfileFromSurveyAnswers(answers)
      // Every status but 'not-started' counts as started.
      const isStarted = (program: (typeof programs)[number]) => getProgramStatus(program) !== 'not-started'
      // A space occurs twice here if two of its programmes are started.
      const startedSpaces = programs.filter(isStarted).map(({ spaceSlug }) => spaceSlug)
      const { recommendation, professionalFor } = recommend(score, medicalProfile, startedSpaces)
      // A started programme is left out even at level 'high', so the list can be empty.
      const recommendedPrograms = programs
        .filter((program) => !isStarted(program) && getLevel(program, medicalProfile) === 'high')
        .map(({ slug }) => slug)
      const medicalAppointments = getRecommendedMedicalAppointments(user, medicalProfile)
      return {
        results: { score, medicalProfile, medicalAppointments, recommendation, recommendedPrograms },
        professionalFor,
      }
    },
    [user, programs, getProgramStatus, getLevel],
  )
}
