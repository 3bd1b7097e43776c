import type { Feature } from '@/shared/common-mobile/app/feature'

export interface RewardRoutes {
  HealthProgramReward: { programSlug: string }
  HealthProgramOffBoarding: { programSlug: string }
  HealthProgramOffBoardingEffectiveness: { programSlug: string }
}

const IN = 'HealthProgramNavigator'

/** The end of a programme: a look back, and an icon for the app. */
export const programReward: Feature<RewardRoutes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    HealthProgramReward: { load: () => import('./HealthProgramRewardScreen'), in: IN },
    HealthProgramOffBoarding: { load: () => import('./HealthProgramOffBoardingScreen'), in: IN },
    HealthProgramOffBoardingEffectiveness: {
      load: () => import('./HealthProgramOffBoardingEffectivenessScreen'),
      in: IN,
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
