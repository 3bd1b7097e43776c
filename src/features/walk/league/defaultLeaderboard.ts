import type { WalkLeaderboard } from '@/api-sdk/fr/walk'

/** The company's league, or else the first. */
export const getDefaultLeaderboard = (leaderboards: readonly WalkLeaderboard[] | undefined) =>
  leaderboards?.find(({ scope }) => scope === 'company') ?? leaderboards?.[0]
