// Rewards are euros, not cents.
import { orElse, orZero, query, url } from '../core'

interface ReferralUserInfo {
  rewardAmountForIndividual: number
  rewardAmountForCompany: number
}

export const useFromReferralUserInfo = query(() => ({
  key: ['useFromReferralUserInfo'],
  get: url<ReferralUserInfo>`/referrals/referral_user_info`,
  shape: { rewardAmountForIndividual: 'number', rewardAmountForCompany: 'number' },
}))

export interface Referral {
  firstName: string | null
  signedUpAt: string | null
  rewardedAt: string | null
  extraReward: number | null
}

export interface ReferralLevel {
  level: number
  status: 'hidden' | 'inProgress' | 'completedButPendingRewards' | 'fullyCompleted'
  nReferralsToMakeItVisible: number | null
  rewardAmount: number
  referrals: Referral[]
}

export interface ReferralProgress {
  levels: ReferralLevel[]
}

export const useGamifiedReferralUserProgressQuery = query(() => ({
  key: ['gamifiedReferralUserProgressQuery'],
  get: url<ReferralProgress>`/referrals/gamified_referral_user_progress`,
  shape: {
    levels: [
      {
        level: 'number',
        status: 'string',
        'nReferralsToMakeItVisible?': 'number',
        rewardAmount: orZero,
        referrals: orElse(
          [
            {
              'firstName?': 'string',
              'signedUpAt?': 'string',
              'rewardedAt?': 'string',
              'extraReward?': 'number',
            },
          ],
          [],
        ),
      },
    ],
  },
}))
