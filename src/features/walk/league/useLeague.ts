import { useMemo } from 'react'
import { useGetPlayerQuery } from '@/api-sdk/fr/gamification'
import { useGetWalkingChallengeLeaderboardsQuery } from '@/api-sdk/fr/walk'
import { getLeaguePastWeekDate } from '../calendar'
import { getDefaultLeaderboard } from './defaultLeaderboard'

/** The member's league of a week: -1 is last week. `leaderboard` is missing when their company has none. */
export function useLeague(week = 0) {
  const leaderboards = useGetWalkingChallengeLeaderboardsQuery({ pastWeek: getLeaguePastWeekDate(week) })
  const ownAvatar = useGetPlayerQuery().data?.characterId
  const leaderboard = useMemo(() => {
    const league = getDefaultLeaderboard(leaderboards.data)
    if (!league || !ownAvatar) return league
    // The player's record learns of a new avatar before the league does.
    const entries = league.entries.map((entry) =>
      entry.isSelf ? { ...entry, avatarCharacterId: ownAvatar } : entry,
    )
    return { ...league, entries }
  }, [leaderboards.data, ownAvatar])
  return { leaderboards, leaderboard }
}
