import type { GamificationAchievement } from '@/api-sdk/content/gamification'
import type { ColorToken } from '@/design-system'
import type { Reward } from './feature'

/** What the editors give for an achievement, once that is known. */
export const pointsOf = (code: string, achievements: readonly GamificationAchievement[] | undefined) =>
  achievements?.find((achievement) => achievement.code === code)?.points

/** A reward without a count was earned once. */
export const getBerriesWon = (rewards: readonly Reward[], achievements: readonly GamificationAchievement[]) =>
  rewards.reduce(
    (sum, { code, points, count }) => sum + (points ?? pointsOf(code, achievements) ?? 0) * (count || 1),
    0,
  )

interface CounterColors {
  background: ColorToken
  text: ColorToken
}

/** The more often something was earned, the rarer its colour. */
export function getCounterColors(count: number): CounterColors {
  if (count > 10) return { background: '$indigo50', text: '$indigo500' }
  if (count > 5) return { background: '$orange100', text: '$orange500' }
  if (count > 3) return { background: '$green100', text: '$green500' }
  if (count > 1) return { background: '$pink100', text: '$pink500' }
  return { background: '$indigo50', text: '$indigo500' }
}
