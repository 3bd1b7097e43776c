import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useGetPlayerQuery } from '@/api-sdk/fr/gamification'
import { useGetWalkEligibilityQuery } from '@/api-sdk/fr/walk'
import { leagueTarget } from './leagueTarget'
import { useLeague } from './useLeague'

type LeaguePage = ReturnType<typeof leagueTarget>
type Replace = (page: LeaguePage | 'WalkingChallengeSplashScreen') => void

/**
 * The league, its consent and its invitation take each other's place: whatever led there, and whatever has changed
 * since, a member sees the page that is theirs.
 */
export function useLeaguePage(own: LeaguePage, replace: Replace) {
  const isInFront = useIsFocused()
  const player = useGetPlayerQuery()
  const eligibility = useGetWalkEligibilityQuery()
  const { leaderboards, leaderboard } = useLeague()
  const queries = [player, eligibility, leaderboards]

  const facts = { player: player.data, eligibility: eligibility.data, leaderboard }
  const page = player.data?.walkStartDate ? leagueTarget(facts) : 'WalkingChallengeSplashScreen'
  const isLoaded = queries.every(({ data }) => data !== undefined)
  // An answer that is being renewed may be about to change.
  const isSettled = isLoaded && !queries.some(({ isFetching }) => isFetching)
  // `replace` from a covered page would take away the one on top.
  const givesWay = isSettled && isInFront && page !== own
  useEffect(() => {
    if (givesWay) replace(page)
  }, [givesWay, page, replace])

  return { isReady: isLoaded && page === own, queries, leaderboard }
}
