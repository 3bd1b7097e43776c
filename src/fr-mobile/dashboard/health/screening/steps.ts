// Which step follows which.
import type { ScreeningSteps } from './feature'
import type { SurveyCategory } from './survey/lifestyleSurvey'
import { getGoodNewsCategories } from './survey/results'
import { shouldTalk } from './survey/scores'
import type { CategoryId, ScreeningResults, SelectedProfessional } from './survey/types'

/** A route with its parameters: `navigation.navigate(...step)`. */
export type Step = {
  /**
   * A route that can do without parameters may leave them out; the others must bring theirs.
   * Looking the map up by all its keys makes it a union of tuples, so a `case` on the name also
   * tells the type of `params`.
   */
  [Name in keyof ScreeningSteps]: undefined extends ScreeningSteps[Name]
    ? [name: Name, params?: ScreeningSteps[Name]]
    : [name: Name, params: ScreeningSteps[Name]]
}[keyof ScreeningSteps]

/**
 * Facts are handed in rather than read here, so the same step with the same facts gives the same
 * answer.
 */
export interface StepFacts {
  survey: readonly Pick<SurveyCategory, 'id' | 'intro'>[]
  isRevamp2024: boolean
  /** There once the last category is answered. */
  results?: ScreeningResults
  selectedProfessional?: SelectedProfessional
  canAskForNotifications?: boolean
}

const toQuestions = (category: CategoryId): Step => ['LifestyleScreeningQuestion', { category }]

function afterQuestions(category: CategoryId, { survey, isRevamp2024 }: StepFacts): Step {
  // The place after this category. Behind the last there is none, and the survey ends. A category
  // that isn't in the survey gives -1 + 1 = 0, hence the first one.
  const next = survey[survey.findIndex(({ id }) => id === category) + 1]
  if (next)
    return next.intro ? ['LifestyleScreeningQuestionIntro', { category: next.id }] : toQuestions(next.id)
  // Here the two versions part: the one of 2024 goes on by the computation, the other by the
  // score.
  return isRevamp2024 ? ['LifestyleScreeningScoreComputation'] : ['LifestyleScreeningScore']
}

const toNotifications = ({ canAskForNotifications }: StepFacts): Step | undefined =>
  canAskForNotifications ? ['LifestyleScreeningNotificationPermission'] : undefined

/** An empty plan isn't shown. */
function toPlan(facts: StepFacts): Step | undefined {
  // A chosen professional, a programme or a check-up is each enough for a plan. Missing results
  // count as none of the latter two, and the member goes straight on to the notifications.
  const { results, selectedProfessional } = facts
  const isEmpty =
    !selectedProfessional && !results?.recommendedPrograms.length && !results?.medicalAppointments.length
  return isEmpty ? toNotifications(facts) : ['LifestyleScreeningActionPlan']
}

/** Nothing after the last step: the member is back at the health tab. */
export function stepAfter([name, params]: Step, facts: StepFacts): Step | undefined {
  const { results } = facts
  switch (name) {
    case 'LifestyleScreeningPreventionIntro':
      return toQuestions('prevention')
    case 'LifestyleScreeningQuestionIntro':
      return toQuestions(params.category)
    case 'LifestyleScreeningQuestion':
      return afterQuestions(params.category, facts)

    case 'LifestyleScreeningScoreComputation':
      // Without results there is no good news to show, so that step is passed over.
      return results && getGoodNewsCategories(results.score).length
        ? ['LifestyleScreeningGoodNews']
        : ['LifestyleScreeningAppointments']
    case 'LifestyleScreeningGoodNews':
      return ['LifestyleScreeningAppointments']
    case 'LifestyleScreeningAppointments':
      return ['LifestyleScreeningAttentionPoints']
    case 'LifestyleScreeningAttentionPoints':
      return ['LifestyleScreeningRecommendation']

    case 'LifestyleScreeningScore':
      // Programmes alone lead past the professional only if the scores give no reason to talk. As
      // there is a programme then, `toPlan` finds a plan that isn't empty.
      return results?.recommendedPrograms.length && !shouldTalk(results.score)
        ? toPlan(facts)
        : ['LifestyleScreeningHealthProfessional']
    case 'LifestyleScreeningHealthProfessional':
    // Choosing and dismissing go the same way. What differs is `selectedProfessional`, which can
    // fill the plan by itself.
    case 'LifestyleScreeningHealthProfessionalDismissModal':
      return toPlan(facts)
    case 'LifestyleScreeningActionPlan':
      // A plan that is opened again later ends there, even when the member could still be asked
      // about notifications.
      return params?.isReopened ? undefined : toNotifications(facts)

    case 'LifestyleScreeningRecommendation':
    case 'LifestyleScreeningNotificationPermission':
      return undefined
  }
}
