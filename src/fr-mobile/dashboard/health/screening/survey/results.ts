// How the results of 2024 speak of each category. The texts are keys: see `useSurveyTexts`.
import { MedicalProfileTrait } from '@/api-sdk/core/enums/medicalProfileTrait'
import { SCORED_CATEGORIES } from './scoredCategories'
import { surveyText, type SurveyTextKey } from './surveyText'
import type { CategoryScore, MedicalProfile, ScoredCategoryId, SurveyScore } from './types'

const Trait = MedicalProfileTrait

export interface Appreciation {
  category: ScoredCategoryId
  name: SurveyTextKey
  emoji: string
  /** None when the member has named no worry. */
  items: SurveyTextKey[]
  color: 'red500' | 'orange500' | 'green500'
}

/** What goes well. A baby's or a woman's questions tell of no success. */
export const getGoodNewsCategories = ({ byCategory }: SurveyScore) =>
  byCategory.filter(({ category, score }) => score >= 80 && category !== 'baby' && category !== 'woman')

export const getAttentionPointsCategories = ({ byCategory }: SurveyScore) =>
  byCategory.filter(({ score }) => score < 80)

/** Those who answer on a baby or on a woman's health name their worry: it is told in place of the score. */
const WORRIES: Partial<Record<ScoredCategoryId, Record<string, MedicalProfileTrait>>> = {
  baby: {
    couple: Trait.BabyConcernCoupleRelationship,
    development: Trait.BabyConcernDevelopment,
    diet: Trait.BabyConcernDiet,
    sleep: Trait.BabyConcernSleep,
  },
  woman: {
    cycle: Trait.WomanConcernCycles,
    contraception: Trait.WomanConcernContraception,
    pregnancy: Trait.WomanConcernPregnancy,
    pain: Trait.WomanConcernPain,
    menopause: Trait.WomanConcernMenopause,
  },
}

const byScore = <Value>(score: number, [weak, fair, good]: readonly [Value, Value, Value]) =>
  score < 60 ? weak : score < 80 ? fair : good

export const getAppreciations = (scores: readonly CategoryScore[], profile: MedicalProfile): Appreciation[] =>
  scores.map(({ category, score }) => {
    const worries = WORRIES[category]
    const lines = worries
      ? Object.keys(worries).filter((line) => profile[worries[line]!])
      : [byScore(score, ['bad', 'medium', 'good'])]
    return {
      category,
      name: SCORED_CATEGORIES[category].resultName,
      emoji: SCORED_CATEGORIES[category].emoji,
      items: lines.map((line) => surveyText(category, `result.appreciation.${line}`)),
      color: byScore(score, ['red500', 'orange500', 'green500']),
    }
  })
