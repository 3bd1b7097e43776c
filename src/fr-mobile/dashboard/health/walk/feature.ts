import type { Feature } from '@/shared/common-mobile/app/feature'
import { findFocusedRoute } from '@react-navigation/native'
import type { BriskType } from '@/features/walk/brisk/briskWalks'
import { Logger } from '@/foundation/logger'
import type { DeeplinkHandlerEntry } from '@/shared/common-mobile/deep-links/types'
import { memberLink, openForMember } from '../../../links/memberLink'

const either = (text: string | null) => text ?? undefined

/** Comes from the notification at the end of a brisk walk. The progress screen then shows the result. */
const openBriskResult: DeeplinkHandlerEntry['open'] = (link) => {
  const briskType = (['10min', '20min'] satisfies BriskType[]).find(
    (type) => type === link.query.get('briskType'),
  )
  if (!briskType && link.loggedIn) Logger.error('Deeplink missing parameter briskType')
  // Whoever has to sign in first has no walk any more: it went with the last sign-out.
  if (!briskType || !link.loggedIn) return openForMember(link, { name: 'WalkingChallengeStepsScreen' })
  const inFront = findFocusedRoute(link.navigation.getState())?.name
  if (inFront === 'WalkingChallengeBriskResultScreen') return
  openForMember(link, { name: 'WalkingChallengeBriskProgressScreen', params: { briskType } })
}

/** France's links into the walking challenge, whose pages lie in `features/walk`. */
export const walkLinks: Feature = {
  links: [
    memberLink('walkingChallengeLink', '/walking_challenge', ({ query }) => ({
      name: 'WalkingChallengeSplashScreen',
      params: { referralCode: either(query.get('referral')) },
    })),
    memberLink('walkingChallengeStepsLink', '/walk/steps', { name: 'WalkingChallengeStepsScreen' }),
    {
      name: 'walkingChallengeBriskChallengeResultLink',
      path: '/walk/brisk/result',
      open: openBriskResult,
    },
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

/** Only the walk's exchange screen shows it, although the provider around the whole app hands it over. */
export const loadShopOrVouchers = () => import('./ShopOrVouchers')
