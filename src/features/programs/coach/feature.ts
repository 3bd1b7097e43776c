import type { Feature } from '@/shared/common-mobile/app/feature'
import type { CallbacksKey } from '@/shared/common-mobile/navigation/callbacks'
import { programPage } from '../frame/programPage'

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

/** The coach: an appointment with them, and the steps between the survey and the first day. */
export const programCoach: Feature<CoachRoutes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    HealthProgramBookingIntro: programPage(() => import('./booking/HealthProgramBookingIntroScreen')),
    HealthProgramBookingSkipModal: {
      ...programPage(() => import('./booking/HealthProgramBookingSkipModalScreen')),
      as: 'sheet',
    },
    HealthProgramPostSurveyVideo: programPage(() => import('./welcome/HealthProgramPostSurveyVideoScreen')),
    HealthProgramPostSurveyFlow: programPage(() => import('./welcome/HealthProgramPostSurveyFlowScreen')),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
