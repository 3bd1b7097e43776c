import type { Feature } from '@/shared/common-mobile/app/feature'
import type { BriskType } from './briskWalks'

interface Routes {
  WalkingChallengeBriskScreen: { briskType: BriskType }
  WalkingChallengeBriskProgressScreen: { briskType?: BriskType } | undefined
  WalkingChallengeBriskResultScreen: { briskType: BriskType; steps: number }
  WalkingChallengeStopBriskModal: undefined
}

/** A walk of ten or twenty minutes against the clock. */
export const walkBrisk: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    WalkingChallengeBriskScreen: () => import('./WalkingChallengeBriskScreen'),
    WalkingChallengeBriskProgressScreen: () => import('./WalkingChallengeBriskProgressScreen'),
    WalkingChallengeBriskResultScreen: () => import('./WalkingChallengeBriskResultScreen'),
    WalkingChallengeStopBriskModal: {
      load: () => import('./WalkingChallengeStopBriskModalScreen'),
      as: 'sheet',
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
