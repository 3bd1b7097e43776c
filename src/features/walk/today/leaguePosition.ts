import type { WalkLeaderboard } from '@/api-sdk/fr/walk'

/** Nobody has a place before somebody has walked, whatever the server says. */
export const leaguePosition = ({ entries, statistics }: Pick<WalkLeaderboard, 'entries' | 'statistics'>) =>
  entries.some(({ stepsCount }) => stepsCount > 0) ? (statistics.position ?? '?') : '?'
