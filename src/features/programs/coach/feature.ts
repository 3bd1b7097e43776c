import type { Feature } from '@/shared/common-mobile/app/feature'
import type { CallbacksKey } from '@/shared/common-mobile/navigation/callbacks'

interface SkipCallbacks {
  onBook(): void
  onSkip(): void
}

interface CoachRoutes {
  HealthProgramBookingIntro: { programSlug: string }
  HealthProgramBookingSkipModal: { programSlug: string; callbacks?: CallbacksKey<SkipCallbacks> }
  HealthProgramPostSurveyVideo: { programSlug: string }
  HealthProgramPostSurveyFlow: { programSlug: string }
}

const IN = 'HealthProgramNavigator'

/** The coach: an appointment with them, and the steps between the survey and the first day. */
export const programCoach: Feature<CoachRoutes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    HealthProgramBookingIntro: { load: () => import('./booking/HealthProgramBookingIntroScreen'), in: IN },
    HealthProgramBookingSkipModal: {
      load: () => import('./booking/HealthProgramBookingSkipModalScreen'),
      in: IN,
      as: 'sheet',
    },
    HealthProgramPostSurveyVideo: {
      load: () => import('./welcome/HealthProgramPostSurveyVideoScreen'),
      in: IN,
    },
    HealthProgramPostSurveyFlow: {
      load: () => import('./welcome/HealthProgramPostSurveyFlowScreen'),
      in: IN,
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
