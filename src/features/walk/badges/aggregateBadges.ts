import type { GamificationBadge } from '@/api-sdk/content/gamification'
import type { BadgeSeries } from '@/api-sdk/fr/walk'
import { logger } from '../logger'

/** Those that the app knows how to show. */
export const BADGE_TYPES: readonly string[] = [
  'steps_10k',
  'steps_20k',
  'steps_30k',
  'charity_donation',
  'colleague_invite',
  'leaderboard_first',
  'leaderboard_second',
  'leaderboard_third',
  'streak_7_days',
]

export interface AggregatedBadge {
  badgeType: string
  datoBadge: GamificationBadge
  /** How often it was earned, and what somebody gave for it. */
  subtitleContext: { count: number; berries?: number }
  isNotReached: boolean
}

interface Lists {
  datoBadges: readonly GamificationBadge[]
  badgeSeries: readonly BadgeSeries[]
  onlyEarned: boolean
}

/** What a player has earned, in the editors' order. */
export const aggregateBadges = ({ datoBadges, badgeSeries, onlyEarned }: Lists): AggregatedBadge[] =>
  datoBadges.flatMap((datoBadge) => {
    const { badgeType } = datoBadge
    if (!BADGE_TYPES.includes(badgeType)) {
      logger.warn('Ignoring unsupported badge type', { badgeType })
      return []
    }
    const series = badgeSeries.find((one) => one.badgeType === badgeType)
    if (onlyEarned && !series) return []

    const count = series?.count ?? 0
    const isGift = badgeType === 'charity_donation'
    const subtitleContext = { count, ...(isGift && { berries: series?.metadata?.berriesDonated ?? 0 }) }
    return [{ badgeType, datoBadge, subtitleContext, isNotReached: count === 0 }]
  })
