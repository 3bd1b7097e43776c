import type { Feature } from '@/shared/common-mobile/app/feature'

/** An earned achievement by its code. `points` stands in for what the editors say it gives. */
export interface Reward {
  code: string
  count?: number
  points?: number
}

export interface BerryScreenParams {
  rewards: Reward[]
  hideDescriptions?: boolean
  withCounters?: boolean
  /** The member goes on by a button, and not by itself. */
  withCTA?: boolean
  /** They count as seen from then on, and their berries as collected. */
  marksAsViewed?: boolean
  /** The page that takes its place. Without one, it goes back. */
  next?: { name: 'WalkCollectiveChallengeProgressScreen' | 'WalkCollectiveChallengeRecapDistanceScreen' }
}

interface Routes {
  WalkingChallengeBerryScreen: BerryScreenParams
  /** Days in a row. It leads to the steps screen. */
  WalkingChallengeStreakScreen: { streak: number }
}

/** The pages that celebrate what the member has earned. */
export const walkRewards: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    WalkingChallengeBerryScreen: () => import('./WalkingChallengeBerryScreen'),
    WalkingChallengeStreakScreen: () => import('./WalkingChallengeStreakScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
