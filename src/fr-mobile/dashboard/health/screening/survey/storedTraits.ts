// What the server keeps of a finished survey.
import { MedicalProfileTrait } from '@/api-sdk/core/enums/medicalProfileTrait'
import { SCORED_CATEGORIES } from './scoredCategories'
import type { MedicalProfile, ScreeningResults } from './types'

type Results = Pick<ScreeningResults, 'medicalProfile' | 'score' | 'recommendation'>

export const storedTraitsOf = ({ medicalProfile, score, recommendation }: Results): MedicalProfile => ({
  ...medicalProfile,
  ...Object.fromEntries(
    score.byCategory.map(({ category, score: points }) => [SCORED_CATEGORIES[category].scoreTrait, points]),
  ),
  [MedicalProfileTrait.PreventionAssessmentRecommendationSpace]: recommendation.slug,
  [MedicalProfileTrait.PreventionAssessmentRecommendationIsProgram]: recommendation.isProgramRecommendation,
  ...(recommendation.concern && {
    [MedicalProfileTrait.PreventionAssessmentRecommendationConcern]: recommendation.concern,
  }),
})
