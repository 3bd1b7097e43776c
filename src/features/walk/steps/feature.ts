import type { Feature } from '@/shared/common-mobile/app/feature'
import type { CallbacksKey } from '@/shared/common-mobile/navigation/callbacks'

interface Routes {
  WalkingChallengeAuthorizationModal:
    { callbacks?: CallbacksKey<{ onAnswer(isAnswered: boolean): void }> } | undefined
}

/** What the phone has counted, and whether the app may read it. */
export const walkSteps: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    WalkingChallengeAuthorizationModal: {
      load: () => import('./WalkingChallengeAuthorizationModalScreen'),
      as: 'sheet',
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
