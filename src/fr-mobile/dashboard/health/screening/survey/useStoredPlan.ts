/*
 * Rebuilds the action plan from the traits stored on the member's profile, without a new survey.
 * The traits become a profile object, the profile becomes survey answers, and their scores pick
 * the category whose professional is shown. The check-ups come from the same profile, with the
 * dates of its traits.
 */
import type { MedicalProfileTrait } from '@/api-sdk/core/enums/medicalProfileTrait'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { toMedicalProfileObject } from '@/features/programs/conditions/medicalProfile'
import { useMedicalProfile } from '@/features/programs/conditions/useMedicalProfile'
import { getRecommendedMedicalAppointments } from './appointments'
import { useLifestyleSurvey } from './lifestyleSurvey'
import { getSurveyAnswersFromMedicalProfile } from './medicalProfile'
import { useGetHealthProfessionalForCategory, useProfessionalsQuery } from './professionals'
import { getSurveyScoreFromAnswers } from './scores'
import type { MedicalAppointmentRecommendation, MedicalProfile, SelectedProfessional } from './types'

export interface StoredPlan {
  /** For the weakest category. */
  selectedProfessional: SelectedProfessional
  medicalAppointments: MedicalAppointmentRecommendation[]
}

/** The action plan after the answers of another time. Nothing while they load, or when nobody answers on them. */
export function useStoredPlan(): StoredPlan | undefined {
  const user = useCurrentUser()
  const survey = useLifestyleSurvey()
  const { traits } = useMedicalProfile()
  const getHealthProfessional = useGetHealthProfessionalForCategory()

  // Traits that are still undefined count as an empty list, so the steps below need no check of
  // their own.
  const profile: MedicalProfile = toMedicalProfileObject(traits ?? [])
  const categories = survey.map(({ id }) => id)
  // The weakest category comes first in the scores. Without a scored category this is undefined,
  // and the check below ends the plan.
  const [weakest] = getSurveyScoreFromAnswers(
    getSurveyAnswersFromMedicalProfile(categories, profile),
  ).byCategory
  const professional = weakest && getHealthProfessional(weakest.category)
  if (!professional) return undefined
  // When a trait occurs more than once, the last one in the list gives the date.
  const answeredOn = (trait: MedicalProfileTrait) => traits?.findLast((one) => one.trait === trait)?.createdAt
  return {
    selectedProfessional: { medicalAdminId: professional.id, category: weakest.category },
    medicalAppointments: getRecommendedMedicalAppointments(user, profile, undefined, answeredOn),
  }
}

/** The requests behind the plan. Nobody's answers are asked for without their consent. */
export const useStoredPlanQueries = () =>
  [...useMedicalProfile().queries, useProfessionalsQuery()].filter(({ isEnabled }) => isEnabled)
