import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'

export interface ActivationSteps {
  WalkActivationReward1Screen: undefined
  WalkActivationReward2Screen: undefined
  WalkActivationReward3Screen: undefined
  WalkActivationChallengesScreen: undefined
  WalkActivationChallengeScreen: undefined
  WalkActivationChallengeResultScreen: undefined
  WalkActivationLeaderboardScreen: undefined
  /** The league or, while it lacks players, the invitation to bring some. */
  WalkActivationLeague: undefined
  WalkActivationTryAvatarModal: undefined
}

const step = (load: LoadScreen) => ({ load, in: 'WalkingChallengeSplashScreen' })

/** The second way to join: a first challenge, its berries, and what they are good for. */
export const walkActivation: Feature<ActivationSteps, keyof typeof import('./texts/fr.json')> = {
  routes: {
    WalkActivationReward1Screen: step(() => import('./Reward1Screen')),
    WalkActivationReward2Screen: step(() => import('./Reward2Screen')),
    WalkActivationReward3Screen: step(() => import('./Reward3Screen')),
    WalkActivationChallengesScreen: step(() => import('./ChallengesScreen')),
    WalkActivationChallengeScreen: step(() => import('./ChallengeScreen')),
    WalkActivationChallengeResultScreen: step(() => import('./ChallengeResultScreen')),
    WalkActivationLeaderboardScreen: step(() => import('./LeagueTeaserScreen')),
    WalkActivationLeague: step(() => import('./LeagueScreen')),
    WalkActivationTryAvatarModal: { ...step(() => import('./TryAvatarScreen')), as: 'sheet' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
