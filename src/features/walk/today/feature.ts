import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  WalkingChallengeStepsScreen: undefined
  WalkingChallengeFeedbackModal: undefined
}

/** The walker's daily page. */
export const walkToday: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    WalkingChallengeStepsScreen: () => import('./WalkingChallengeStepsScreen'),
    WalkingChallengeFeedbackModal: {
      load: () => import('./WalkingChallengeFeedbackModalScreen'),
      as: 'sheet',
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
