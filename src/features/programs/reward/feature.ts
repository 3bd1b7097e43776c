import type { Feature } from '@/shared/common-mobile/app/feature'
import { programPage } from '../frame/programPage'

export interface RewardRoutes {
  HealthProgramReward: { programSlug: string }
  HealthProgramOffBoarding: { programSlug: string }
  HealthProgramOffBoardingEffectiveness: { programSlug: string }
}

/** The end of a programme: a look back, and an icon for the app. */
export const programReward: Feature<RewardRoutes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    HealthProgramReward: programPage(() => import('./HealthProgramRewardScreen')),
    HealthProgramOffBoarding: programPage(() => import('./HealthProgramOffBoardingScreen')),
    HealthProgramOffBoardingEffectiveness: programPage(
      () => import('./HealthProgramOffBoardingEffectivenessScreen'),
    ),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
