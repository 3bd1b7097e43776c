import type { Feature } from '@/shared/common-mobile/app/feature'

interface Item {
  surveySlug: string
  itemId: string
}

/** As in a programme's survey, no route carries an answer. */
interface Routes {
  HealthSurvey: undefined
  HealthSurveyQuestion: Item
  HealthSurveyTransition: Item
  HealthSurveyCalculation: { surveySlug: string }
  HealthSurveyDebugModal: { surveySlug: string }
}

const IN = 'HealthSurvey'

/** A survey of its own, outside any programme. It begins with the page of its first item. */
export const healthSurvey: Feature<Routes> = {
  routes: {
    HealthSurvey: () => import('./HealthSurveyNavigator'),
    HealthSurveyQuestion: { load: () => import('./HealthSurveyQuestionScreen'), in: IN },
    HealthSurveyTransition: { load: () => import('./HealthSurveyTransitionScreen'), in: IN },
    HealthSurveyCalculation: { load: () => import('./HealthSurveyCalculationScreen'), in: IN },
    HealthSurveyDebugModal: { load: () => import('./HealthSurveyDebugModalScreen'), as: 'sheet' },
  },
}
