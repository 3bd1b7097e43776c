import type { Feature } from '@/shared/common-mobile/app/feature'

export interface CoachRoutes {
  HealthProgramBookingIntro: { programSlug: string }
  HealthProgramBookingSkipModal: { programSlug: string }
  HealthProgramPostSurveyVideo: { programSlug: string }
  HealthProgramPostSurveyFlow: { programSlug: string; hasBookedAppointment?: boolean }
}

const IN = 'HealthProgramNavigator'

/** The coach: an appointment with them, and the steps between the survey and the first day. */
export const programCoach: Feature<CoachRoutes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    HealthProgramBookingIntro: { load: () => import('./HealthProgramBookingIntroScreen'), in: IN },
    HealthProgramBookingSkipModal: {
      load: () => import('./HealthProgramBookingSkipModalScreen'),
      in: IN,
      as: 'sheet',
    },
    HealthProgramPostSurveyVideo: { load: () => import('./HealthProgramPostSurveyVideoScreen'), in: IN },
    HealthProgramPostSurveyFlow: { load: () => import('./HealthProgramPostSurveyFlowScreen'), in: IN },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
