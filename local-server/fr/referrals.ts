/*
 * Answers the reward amounts and a member's progress through the referral levels. User 101 has two
 * sample friends and everybody else has none; `levelsOf` turns that list into levels.
 */
import type { Referral, ReferralLevel } from '../../src/api-sdk/fr/referral'
import { answer, day } from '../http'
import type { Area } from '../world'
import { frMembers } from './members'

/**
 * One level per amount, so the length of this list is the number of levels.
 */
const REWARDS = [50, 100, 150, 200, 300]

const friendsOfCamille = (): Referral[] => [
  { firstName: 'Chloé', signedUpAt: day(-90), rewardedAt: day(-60), extraReward: null },
  { firstName: 'Tom', signedUpAt: day(-12), rewardedAt: null, extraReward: null },
]

/** Each friend completes one level. The next one is open, and the rest are hidden. */
const levelsOf = (friends: Referral[]) =>
  REWARDS.map((rewardAmount, index): ReferralLevel => {
    // Friends fill levels by position. With two friends, levels 1 and 2 are theirs, level 3 is in
    // progress, and levels 4 and 5 are hidden with 1 and 2 referrals to go.
    const friend = friends[index]
    const level = { level: index + 1, rewardAmount, nReferralsToMakeItVisible: null, referrals: [] }
    if (friend) {
      const status = friend.rewardedAt ? 'fullyCompleted' : 'completedButPendingRewards'
      return { ...level, status, referrals: [friend] }
    }
    if (index === friends.length) return { ...level, status: 'inProgress' }
    return { ...level, status: 'hidden', nReferralsToMakeItVisible: index - friends.length }
  })

export const frReferrals: Area = (world) => {
  const members = world.state(frMembers)
  world.api
    .get('/referrals/referral_user_info', (c) => {
      members.me(c)
      return answer({ rewardAmountForIndividual: 50, rewardAmountForCompany: 100 })
    })
    .get('/referrals/gamified_referral_user_progress', (c) =>
      answer({ levels: levelsOf(members.me(c).user.id === 101 ? friendsOfCamille() : []) }),
    )
}
