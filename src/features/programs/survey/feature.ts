import type { Feature } from '@/shared/common-mobile/app/feature'
import { programPage } from '../frame/programPage'

/** The answers so far lie in a context, in memory only: no route carries one. */
export interface SurveyRoutes {
  HealthProgramPresentation: { programSlug: string }
  HealthProgramSurveyQuestion: { programSlug: string; itemId: string }
  HealthProgramSurveyTransition: { programSlug: string; itemId: string }
  HealthProgramSurveyDiagnosis: { programSlug: string }
}

/** The way into a programme: what it is, its questions, and what they tell. */
export const programSurvey: Feature<SurveyRoutes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    HealthProgramPresentation: programPage(() => import('./presentation/HealthProgramPresentationScreen')),
    HealthProgramSurveyQuestion: programPage(() => import('./HealthProgramSurveyQuestionScreen')),
    HealthProgramSurveyTransition: programPage(() => import('./HealthProgramSurveyTransitionScreen')),
    HealthProgramSurveyDiagnosis: programPage(() => import('./HealthProgramSurveyDiagnosisScreen')),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
