import { sampleRoutes } from '@test/routes/samples'
import { walkBadges } from './badges/feature'
import { walkBrisk } from './brisk/feature'
import { walkChallenge } from './challenge/feature'
import { walkExchange } from './exchange/feature'
import { walkLeague } from './league/feature'
import { walkRewards } from './rewards/feature'

export const samples = {
  ...sampleRoutes(walkBrisk, {
    WalkingChallengeBriskScreen: { briskType: '10min' },
    WalkingChallengeBriskResultScreen: { briskType: '10min', steps: 1150 },
  }),
  ...sampleRoutes(walkRewards, {
    WalkingChallengeBerryScreen: { rewards: [{ code: 'walking_challenge_started', count: 1 }] },
    WalkingChallengeStreakScreen: { streak: 5 },
  }),
  ...sampleRoutes(walkLeague, { OtherPlayerProfileScreen: { appUserId: '181' } }),
  ...sampleRoutes(walkChallenge, { WalkCollectiveChallengeIntroScreen: { challengeCode: 'alpes' } }),
  ...sampleRoutes(walkExchange, {
    WalkingChallengeExchangeConfirmationModal: { storeItemId: 'st-1' },
    WalkingChallengeNotEnoughBerries: { minBerries: 100 },
    WalkingChallengeVoucherDescriptionModal: { voucherCode: 'bon-10' },
    WalkingChallengeVoucherCodeRevealModal: { voucherCode: 'bon-10' },
    WalkingChallengeCharityScreen: { charityCode: 'plages' },
    WalkingChallengeCharityGoalReachedScreen: { charityCode: 'plages' },
  }),
  ...sampleRoutes(walkBadges, {
    NewBadgeEarnedScreen: { badgeType: 'steps_10k', firstEarnedAt: '2026-01-01T12:00:00Z' },
  }),
}
