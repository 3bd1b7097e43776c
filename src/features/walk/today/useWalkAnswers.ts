import { useApiSdk } from '@/api-sdk/core'
import {
  GAMIFICATION_ACHIEVEMENTS_QUERY_KEY,
  GAMIFICATION_PLAYER_QUERY_KEY,
  GAMIFICATION_POINTS_QUERY_KEY,
  WALK_BADGE_SERIES_QUERY_KEY,
  WALKING_CHALLENGE_LEADERBOARDS_QUERY_KEY,
} from '@/api-sdk/fr/gamification'
import {
  WALK_COLLECTIVE_CHALLENGE_QUERY_KEY,
  WALK_ELIGIBILITY_QUERY_KEY,
  WALK_STREAKS_QUERY_KEY,
} from '@/api-sdk/fr/walk'

const KEYS = [
  GAMIFICATION_ACHIEVEMENTS_QUERY_KEY,
  GAMIFICATION_PLAYER_QUERY_KEY,
  GAMIFICATION_POINTS_QUERY_KEY,
  WALK_BADGE_SERIES_QUERY_KEY,
  WALK_COLLECTIVE_CHALLENGE_QUERY_KEY,
  WALK_ELIGIBILITY_QUERY_KEY,
  WALK_STREAKS_QUERY_KEY,
  WALKING_CHALLENGE_LEADERBOARDS_QUERY_KEY,
]

/** All that the server has told of the walk, to be asked for again together. */
export function useWalkAnswers() {
  const { queryClient } = useApiSdk()
  return { refetch: () => Promise.all(KEYS.map((key) => queryClient.invalidateQueries({ queryKey: [key] }))) }
}
