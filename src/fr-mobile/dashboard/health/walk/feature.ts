import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../../links/memberLink'

const either = (text: string | null) => text ?? undefined

/** France's links into the walking challenge, whose pages lie in `features/walk`. */
export const walkLinks: Feature = {
  links: [
    memberLink('walkingChallengeLink', '/walking_challenge', ({ query }) => ({
      name: 'WalkingChallengeSplashScreen',
      params: { referralCode: either(query.get('referral')) },
    })),
    memberLink('walkingChallengeStepsLink', '/walk/steps', { name: 'WalkingChallengeStepsScreen' }),
    memberLink('walkingChallengeInviteLink', '/walk/invite', { name: 'WalkingChallengeGuidedInviteScreen' }),
    memberLink('walkingChallengeLeaderboardLink', '/walk/leaderboard', {
      name: 'WalkingChallengeLeaderboardScreen',
    }),
    memberLink('walkingChallengeExchangeLink', '/walk/exchange', ({ query }) => ({
      name: 'WalkingChallengeExchangeScreen',
      params: { category: either(query.get('category')) },
    })),
    memberLink('walkingChallengeCharityLink', '/walk/charity', ({ query }) => ({
      name: 'WalkingChallengeCharityScreen',
      params: { charityCode: query.get('code') ?? '' },
    })),
    memberLink('walkCollectiveChallengeLink', '/walk/challenge', ({ query }) => ({
      name: 'WalkCollectiveChallengeIntroScreen',
      params: { challengeCode: query.get('code') ?? '' },
    })),
  ],
}
