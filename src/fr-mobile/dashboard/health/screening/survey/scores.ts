// How the answers score, and the advice for a score.
import { questionsOf } from './questions'
import { SCORED_CATEGORIES } from './scoredCategories'
import { surveyText } from './surveyText'
import type { CategoryId, CategoryScore, ScoredCategoryId, SurveyAnswer, SurveyScore } from './types'

/** Halves go up. */
const percent = (part: number, whole: number) => Math.round((100 * part) / whole)
const mean = (values: readonly number[]) =>
  Math.round(values.reduce((sum, value) => sum + value, 0) / (values.length || 1))

export const isScored = (category: CategoryId): category is ScoredCategoryId => category in SCORED_CATEGORIES

function scoreOf(category: ScoredCategoryId, answers: readonly SurveyAnswer[]) {
  const sums = { points: 0, lowest: 0, highest: 0 }
  for (const { question, choice } of answers) {
    const scores = questionsOf[category][question]?.choices.map(({ score = 0 }) => score) ?? []
    sums.points += scores[choice] ?? 0
    sums.lowest += Math.min(...scores)
    sums.highest += Math.max(...scores)
  }
  return { score: percent(sums.points, sums.highest), min: percent(sums.lowest, sums.highest) }
}

export function getSurveyScoreFromAnswers(answers: readonly SurveyAnswer[]): SurveyScore {
  const categories = [...new Set(answers.map(({ category }) => category))].filter(isScored)
  const byCategory = categories.map((category, indexInSurvey): CategoryScore => ({
    category,
    indexInSurvey,
    ...scoreOf(
      category,
      answers.filter((answer) => answer.category === category),
    ),
  }))
  const priority = ({ category }: CategoryScore) => SCORED_CATEGORIES[category].priority
  return {
    general: {
      score: mean(byCategory.map(({ score }) => score)),
      min: mean(byCategory.map(({ min }) => min)),
    },
    byCategory: byCategory.sort((a, b) => a.score - b.score || priority(b) - priority(a)),
  }
}

/** What to tell of a category's score. There is no advice on a baby or on a woman's health. */
export function getCategoryAdvice({ category, score }: Pick<CategoryScore, 'category' | 'score'>) {
  if (category === 'baby' || category === 'woman') return undefined
  const advice = score >= 80 ? 'great' : score >= 60 ? 'good' : 'poor'
  return surveyText(category, `advice.${advice}`)
}

export function getGeneralAdvice(score: number) {
  if (score >= 80) return 'app:lifestyleScreening.generalAdvice.great'
  if (score >= 60) return 'app:lifestyleScreening.generalAdvice.good'
  return score >= 25
    ? 'app:lifestyleScreening.generalAdvice.fair'
    : 'app:lifestyleScreening.generalAdvice.poor'
}

/** The advice on such stress is to talk about it, and a programme for the back or the baby is nobody to talk to. */
export const shouldTalk = ({ byCategory }: SurveyScore) =>
  byCategory.some(({ category, score }) => category === 'mentalHealth' && score < 60)
