import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  WalkingChallengeLeaderboardScreen: undefined
  /** `week` is that of the league in which the player stands: -1 is last week. */
  OtherPlayerProfileScreen: { appUserId: string; week?: number }
  WalkingChallengeLeaderboardConsentScreen: undefined
  WalkingChallengeLeaderboardInviteScreen: undefined
  WalkingChallengeTopInviterModal: undefined
}

/** The weekly league: who walks most, and who brings colleagues. */
export const walkLeague: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    WalkingChallengeLeaderboardScreen: () => import('./WalkingChallengeLeaderboardScreen'),
    OtherPlayerProfileScreen: {
      load: () => import('./OtherPlayerProfileScreen'),
      getId: ({ appUserId }) => appUserId,
    },
    WalkingChallengeLeaderboardConsentScreen: () => import('./WalkingChallengeLeaderboardConsentScreen'),
    WalkingChallengeLeaderboardInviteScreen: () => import('./WalkingChallengeLeaderboardInviteScreen'),
    WalkingChallengeTopInviterModal: {
      load: () => import('./WalkingChallengeTopInviterModalScreen'),
      as: 'sheet',
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
