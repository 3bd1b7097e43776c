import type { Feature } from '@/shared/common-mobile/app/feature'

/** The answers so far lie in a context, in memory only: no route carries one. */
export interface SurveyRoutes {
  HealthProgramPresentation: { programSlug: string }
  HealthProgramSurveyQuestion: { programSlug: string; itemId: string }
  HealthProgramSurveyTransition: { programSlug: string; itemId: string }
  HealthProgramSurveyDiagnosis: { programSlug: string }
}

const IN = 'HealthProgramNavigator'

/** The way into a programme: what it is, its questions, and what they tell. */
export const programSurvey: Feature<SurveyRoutes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    HealthProgramPresentation: {
      load: () => import('./presentation/HealthProgramPresentationScreen'),
      in: IN,
    },
    HealthProgramSurveyQuestion: { load: () => import('./HealthProgramSurveyQuestionScreen'), in: IN },
    HealthProgramSurveyTransition: { load: () => import('./HealthProgramSurveyTransitionScreen'), in: IN },
    HealthProgramSurveyDiagnosis: { load: () => import('./HealthProgramSurveyDiagnosisScreen'), in: IN },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
