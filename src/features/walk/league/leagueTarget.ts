// Where somebody who wants to see the league is led.
import type { GamificationPlayer } from '@/api-sdk/fr/gamification'
import type { WalkEligibility, WalkLeaderboard } from '@/api-sdk/fr/walk'

type League = Pick<WalkLeaderboard, 'entries'> | undefined
type Eligibility = Pick<WalkEligibility, 'minCompetitors'> | undefined

/** How many colleagues the league waits for before it opens. */
export const missingPlayers = (league: League, eligibility: Eligibility) =>
  Math.max((eligibility?.minCompetitors ?? 0) - (league?.entries.length ?? 0), 0)

interface Facts {
  player?: Pick<GamificationPlayer, 'hasGivenConsentForWalkingLeaderboard'>
  leaderboard: League
  eligibility: Eligibility
}

/** Nobody is shown in the league unless they have agreed, and it only opens with enough players. */
export function leagueTarget({ player, leaderboard, eligibility }: Facts) {
  if (!player?.hasGivenConsentForWalkingLeaderboard) return 'WalkingChallengeLeaderboardConsentScreen'
  return missingPlayers(leaderboard, eligibility) > 0
    ? 'WalkingChallengeLeaderboardInviteScreen'
    : 'WalkingChallengeLeaderboardScreen'
}
