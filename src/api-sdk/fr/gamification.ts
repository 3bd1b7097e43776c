import { useLanguage } from '@/foundation/texts'
import { mutation, query, url } from '../core'
import type { CallerOptions } from '../core/endpoints'

export const GAMIFICATION_ACHIEVEMENTS_QUERY_KEY = 'GAMIFICATION/ACHIEVEMENTS'
export const GAMIFICATION_POINTS_QUERY_KEY = 'GAMIFICATION/POINTS'

export interface GamificationAchievement {
  definition: { code: string }
}

/** Each language has its own entry: the server words what belongs to an achievement. */
export const achievementsQuery = query((language: string) => ({
  key: [GAMIFICATION_ACHIEVEMENTS_QUERY_KEY, language],
  get: url<GamificationAchievement[]>`/gamification/achievements`,
  shape: [{ definition: { code: 'string' } }],
}))

/** What the member has achieved, in programmes and elsewhere. */
export const useListAchievementsQuery = <Out = GamificationAchievement[]>(
  options?: CallerOptions<GamificationAchievement[], Out>,
) => achievementsQuery(useLanguage(), options)

/** Declaring an achievement again changes nothing. */
export const useDeclareAchievementMutation = mutation({
  send: (achievement: { code: string }, { api }) => api.post('/gamification/achievements', achievement),
  refresh: () => [[GAMIFICATION_ACHIEVEMENTS_QUERY_KEY], [GAMIFICATION_POINTS_QUERY_KEY]],
})
