import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  /** A link names a challenge. Without a code, it is the one that runs. */
  WalkCollectiveChallengeIntroScreen: { challengeCode?: string } | undefined
  WalkCollectiveChallengeProgressScreen: undefined
  WalkCollectiveChallengeRecapDistanceScreen: undefined
  WalkCollectiveChallengeRecapRewardScreen: undefined
}

/** The path that the whole company walks together. */
export const walkChallenge: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    WalkCollectiveChallengeIntroScreen: () => import('./WalkCollectiveChallengeIntroScreen'),
    WalkCollectiveChallengeProgressScreen: () => import('./WalkCollectiveChallengeProgressScreen'),
    WalkCollectiveChallengeRecapDistanceScreen: () => import('./WalkCollectiveChallengeRecapDistanceScreen'),
    WalkCollectiveChallengeRecapRewardScreen: () => import('./WalkCollectiveChallengeRecapRewardScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
