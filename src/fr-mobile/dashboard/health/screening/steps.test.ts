/*
 * Walks through the order of the steps as a table: a step, the facts that matter to it, and the
 * step expected next. `factsOf` turns the few facts of a row into complete ones, so a row names
 * only what differs from a member with middling scores and nothing recommended. The survey is
 * built by the real `surveyOf`, for a man without a baby, which is why mental health is the last
 * category here.
 */
import { stepAfter, type Step, type StepFacts } from './steps'
import { surveyOf } from './survey/lifestyleSurvey'
import type { CategoryScore, ScreeningResults } from './survey/types'

const score = (points: number): CategoryScore => ({
  category: 'sleep',
  indexInSurvey: 0,
  score: points,
  min: 33,
})

interface Case {
  is2024?: boolean
  points?: number
  mood?: number
  programs?: string[]
  hasCheckup?: boolean
  hasProfessional?: boolean
  canAsk?: boolean
}

function factsOf({ is2024 = false, points = 50, mood = 67, programs = [], ...rest }: Case): StepFacts {
  // `points` is the score of sleep and also the general one, while `mood` is that of mental health
  // alone. A row can thus lower the mood without touching the rest.
  const byCategory = [score(points), { ...score(mood), category: 'mentalHealth' } as const]
  const results: ScreeningResults = {
    score: { general: { score: points, min: 33 }, byCategory },
    medicalProfile: {},
    medicalAppointments: rest.hasCheckup ? [{ type: 'dentist', recommendedYearsBetweenVisits: 1 }] : [],
    recommendation: { slug: 'sleep', followupId: 'sleep', isProgramRecommendation: false },
    recommendedPrograms: programs,
  }
  return {
    survey: surveyOf({ gender: 'M', isRevamp2024: is2024 }),
    isRevamp2024: is2024,
    results,
    selectedProfessional: rest.hasProfessional ? { medicalAdminId: 'ma-3', category: 'sleep' } : undefined,
    canAskForNotifications: rest.canAsk,
  }
}

const questions = (category: 'prevention' | 'sleep' | 'mentalHealth'): Step => [
  'LifestyleScreeningQuestion',
  { category },
]
const none = 'the health tab'

// 80 and 79 mark the border from which a category is good news. A mood of 33 leads to the
// professional even though a programme is recommended.
test.each<[Step, Case, string]>([
  [['LifestyleScreeningPreventionIntro'], {}, 'Question prevention'],
  [questions('prevention'), {}, 'QuestionIntro physicalActivity'],
  [['LifestyleScreeningQuestionIntro', { category: 'sleep' }], {}, 'Question sleep'],
  [questions('mentalHealth'), {}, 'Score'],
  [questions('mentalHealth'), { is2024: true }, 'ScoreComputation'],

  [['LifestyleScreeningScoreComputation'], { points: 80 }, 'GoodNews'],
  [['LifestyleScreeningScoreComputation'], { points: 79 }, 'Appointments'],
  [['LifestyleScreeningAppointments'], {}, 'AttentionPoints'],
  [['LifestyleScreeningAttentionPoints'], {}, 'Recommendation'],
  [['LifestyleScreeningRecommendation'], { canAsk: true }, none],

  [['LifestyleScreeningScore'], { programs: ['back-pain'] }, 'ActionPlan'],
  [['LifestyleScreeningScore'], { programs: ['back-pain'], mood: 33 }, 'HealthProfessional'],
  [['LifestyleScreeningScore'], { hasCheckup: true }, 'HealthProfessional'],
  [['LifestyleScreeningHealthProfessional'], { hasProfessional: true }, 'ActionPlan'],
  [['LifestyleScreeningHealthProfessionalDismissModal'], { hasCheckup: true }, 'ActionPlan'],
  [['LifestyleScreeningHealthProfessionalDismissModal'], { canAsk: true }, 'NotificationPermission'],
  [['LifestyleScreeningHealthProfessionalDismissModal'], {}, none],
  [['LifestyleScreeningActionPlan'], { canAsk: true }, 'NotificationPermission'],
  [['LifestyleScreeningActionPlan', { isReopened: true }], { canAsk: true }, none],
])('after %j with %j: %s', (step, facts, expected) => {
  // No next step becomes an empty list, so `name` is undefined and the row expects the health tab.
  // Otherwise the common prefix is cut off and the category added, as in "Question sleep".
  const [name, params] = stepAfter(step, factsOf(facts)) ?? []
  const category = params && 'category' in params ? ` ${params.category}` : ''
  expect(name ? name.replace('LifestyleScreening', '') + category : none).toBe(expected)
})
