import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'
import { memberLink, type Target } from '../../../links/memberLink'
import type { CategoryId } from './survey/types'

// The answers and results are in the flow's context: no parameter tells of anybody's health.
export interface ScreeningSteps {
  LifestyleScreeningPreventionIntro: undefined
  LifestyleScreeningQuestionIntro: { category: CategoryId }
  LifestyleScreeningQuestion: { category: CategoryId }
  LifestyleScreeningScoreComputation: undefined
  LifestyleScreeningGoodNews: undefined
  LifestyleScreeningAppointments: undefined
  LifestyleScreeningAttentionPoints: undefined
  LifestyleScreeningRecommendation: undefined
  LifestyleScreeningScore: undefined
  LifestyleScreeningHealthProfessional: undefined
  LifestyleScreeningHealthProfessionalDismissModal: undefined
  /** At the end of the survey, or from the answers that the member gave another time. */
  LifestyleScreeningActionPlan: { isReopened: true } | undefined
  LifestyleScreeningNotificationPermission: undefined
}

interface Routes extends ScreeningSteps {
  LifestyleScreening: undefined
  LifestyleScreeningDebug: undefined
}

const step = (load: LoadScreen) => ({ load, in: 'LifestyleScreening' })
const category = {
  getId: (params: { category: CategoryId }) => params.category,
}

/** By way of the tab, so that going back leads there. */
const toScreening = (isPostOnboarding: boolean): Target => ({
  name: 'HealthTab',
  params: { redirectTo: 'lifestyleScreening', redirectToParams: { isPostOnboarding } },
})

/** Some twenty questions on the member's habits, what they tell, and one next step. */
export const screening: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    LifestyleScreening: () => import('./ScreeningNavigator'),
    LifestyleScreeningPreventionIntro: step(() => import('./questions/PreventionIntroScreen')),
    LifestyleScreeningQuestionIntro: {
      ...step(() => import('./questions/QuestionIntroScreen')),
      ...category,
    },
    LifestyleScreeningQuestion: { ...step(() => import('./questions/QuestionScreen')), ...category },
    LifestyleScreeningScoreComputation: step(() => import('./results/ScoreComputationScreen')),
    LifestyleScreeningGoodNews: step(() => import('./results/GoodNewsScreen')),
    LifestyleScreeningAppointments: step(() => import('./results/AppointmentsScreen')),
    LifestyleScreeningAttentionPoints: step(() => import('./results/AttentionPointsScreen')),
    LifestyleScreeningRecommendation: step(() => import('./results/RecommendationScreen')),
    LifestyleScreeningScore: step(() => import('./score/ScoreScreen')),
    LifestyleScreeningHealthProfessional: step(() => import('./score/HealthProfessionalScreen')),
    LifestyleScreeningHealthProfessionalDismissModal: {
      ...step(() => import('./score/SkipProfessionalScreen')),
      as: 'sheet',
    },
    LifestyleScreeningActionPlan: step(() => import('./action-plan/ActionPlanScreen')),
    LifestyleScreeningNotificationPermission: step(
      () => import('./action-plan/NotificationPermissionStepScreen'),
    ),
    LifestyleScreeningDebug: step(() => import('./ScreeningDebugScreen')),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [
    memberLink('preventionAssessmentLink', '/prevention_assessment', ({ query }) =>
      toScreening(query.get('is_post_onboarding') === 'true'),
    ),
    memberLink('smsPrevAssessmentLink', '/sms/prevention_assessment', toScreening(false)),
    memberLink('preventionActionPlanLink', '/prevention_action_plan', {
      name: 'HealthTab',
      params: { redirectTo: 'lifestyleScreeningActionPlan', redirectToParams: {} },
    }),
  ],
}
