// The member's game: who they are in it, what they have achieved, and the berries that they earn and spend.
import { useLanguage } from '@/foundation/texts'
import { filtered, ifMissing, mutation, query, url } from '../core'
import type { CallerOptions } from '../core/endpoints'
import type { Tools } from '../core/tools'

export const GAMIFICATION_ACHIEVEMENTS_QUERY_KEY = 'GAMIFICATION/ACHIEVEMENTS'
export const GAMIFICATION_AVATAR_QUERY_KEY = 'GAMIFICATION/AVATAR'
export const GAMIFICATION_PLAYER_QUERY_KEY = 'GAMIFICATION/PLAYER'
export const GAMIFICATION_POINTS_QUERY_KEY = 'GAMIFICATION/POINTS'
export const GAMIFICATION_STORES_QUERY_KEY = 'GAMIFICATION/STORES'
export const GAMIFICATION_PURCHASES_QUERY_KEY = 'GAMIFICATION/PURCHASES'
export const GAMIFICATION_CHARITY_CONTRIBUTIONS_QUERY_KEY = 'GAMIFICATION/CHARITY/CONTRIBUTIONS'
export const WALK_BADGE_SERIES_QUERY_KEY = 'WALK_BADGE_SERIES_QUERY'
export const WALKING_CHALLENGE_LEADERBOARDS_QUERY_KEY = 'WALKING_CHALLENGE_LEADERBOARDS_QUERY'

/** An earned one. The editors' record of the same code tells its name and its berries. */
export interface MemberAchievement {
  definition: { code: string }
  /** How often the member has earned it. */
  similarCount: number
}

interface AchievementFilters {
  category?: string
  /** Only those that the member hasn't seen yet. */
  onlyNew?: boolean
}

/** Each language has its own entry: the server words what belongs to an achievement. */
export const achievementsQuery = query(
  (language: string, category: string | undefined, onlyNew: boolean | undefined) => ({
    key: [GAMIFICATION_ACHIEVEMENTS_QUERY_KEY, language, category, onlyNew],
    get: filtered<MemberAchievement[]>('/gamification/achievements', {
      category,
      only_new: onlyNew || undefined,
    }),
    shape: [{ definition: { code: 'string' }, similarCount: 'number' }],
  }),
)

/** What the member has achieved, in programmes and elsewhere. */
export const useListAchievementsQuery = <Out = MemberAchievement[]>({
  category,
  onlyNew,
  ...options
}: AchievementFilters & CallerOptions<MemberAchievement[], Out> = {}) =>
  achievementsQuery(useLanguage(), category, onlyNew, options)

export const useGetAchievementByCodeQuery = (code: string) =>
  useListAchievementsQuery({
    select: (achievements) => achievements.filter(({ definition }) => definition.code === code),
  })

export type WalkReminderTime = 'morning' | 'lunch' | 'evening' | 'unset'

export interface GamificationPlayer {
  id: string
  /** Opens the walk's step reports without a sign-in: never log or store it. */
  token?: string | null
  /** A day, from the start of the walk on. */
  walkStartDate?: string | null
  /** The code of the chosen avatar. */
  characterId?: string | null
  referralCode?: string | null
  hasGivenConsentForWalkingLeaderboard?: boolean | null
  hasWalkNotifications?: boolean | null
  walkReminder?: WalkReminderTime | null
}

export const useGetPlayerQuery = query(() => ({
  key: [GAMIFICATION_PLAYER_QUERY_KEY],
  get: url<GamificationPlayer>`/gamification/player`,
  shape: { id: 'string', 'token?': 'string', 'walkStartDate?': 'string', 'characterId?': 'string' },
  saved: false,
}))

const pointsQuery = query((onlyCollected: boolean | undefined) => ({
  key: [GAMIFICATION_POINTS_QUERY_KEY, onlyCollected],
  get: filtered<{ count: number }>('/gamification/points', { only_collected: onlyCollected || undefined }),
  shape: { count: 'number' },
}))

/** The member's berries: all, or those whose achievement they have seen. */
export const useGetPointsQuery = ({
  onlyCollected,
  enabled,
  refetchOnWindowFocus,
}: { onlyCollected?: boolean } & Pick<
  CallerOptions<{ count: number }>,
  'enabled' | 'refetchOnWindowFocus'
> = {}) => pointsQuery(onlyCollected, { enabled, refetchOnWindowFocus })

/** What berries buy. Avatars, charities and vouchers have a store each. */
export interface GamificationStore {
  code: string
  items: StoreItem[]
}

export interface StoreItem {
  id: string
  /** That of the editors' record. */
  code: string
  points: number
}

const storesQuery = query((language: string) => ({
  key: [GAMIFICATION_STORES_QUERY_KEY, language],
  get: url<GamificationStore[]>`/gamification/stores`,
  shape: [{ code: 'string', items: ifMissing([{ id: 'string', code: 'string', points: 'number' }], []) }],
}))
export const useListStoresQuery = <Out = GamificationStore[]>(
  options?: CallerOptions<GamificationStore[], Out>,
) => storesQuery(useLanguage(), options)

export interface GamificationPurchase {
  item: { code: string }
}

const purchasesQuery = query((language: string) => ({
  key: [GAMIFICATION_PURCHASES_QUERY_KEY, language],
  get: url<GamificationPurchase[]>`/gamification/purchases`,
  shape: [{ item: { code: 'string' } }],
}))
export const useListPurchasesQuery = <Out = GamificationPurchase[]>(
  options?: CallerOptions<GamificationPurchase[], Out>,
) => purchasesQuery(useLanguage(), options)

export interface CharityContribution {
  /** Missing for somebody who doesn't show in the league. */
  playerName?: string | null
  avatarCharacterId?: string | null
  amount: number
  lastContributedAt: string
}

export interface CharityContributions {
  totalAmount: number
  totalCount: number
  items: CharityContribution[]
}

const contributionsQuery = query((code: string, language: string) => ({
  key: [GAMIFICATION_CHARITY_CONTRIBUTIONS_QUERY_KEY, code, language],
  get: filtered<CharityContributions>('/gamification/charity/contributions', { code }),
  shape: {
    totalAmount: 'number',
    totalCount: 'number',
    items: ifMissing([{ 'playerName?': 'string', amount: 'number', lastContributedAt: 'string' }], []),
  },
}))
export const useListCharityContributionsByCodeQuery = (
  code: string,
  options?: CallerOptions<CharityContributions>,
) => contributionsQuery(code, useLanguage(), options)

/** Never send it again by itself: each one takes berries. An exchange then looks at the list of purchases. */
export const useCreatePurchaseMutation = mutation({
  ifLost: 'unknown',
  /** An item of the shop has no price of its own: `points` says how many berries it takes. */
  send: ({ itemId, points }: { itemId: string; points?: number }, { api }) =>
    api.post('/gamification/purchases', { item_id: itemId, points }),
  refresh: () => [
    [GAMIFICATION_PURCHASES_QUERY_KEY],
    [GAMIFICATION_POINTS_QUERY_KEY],
    [GAMIFICATION_AVATAR_QUERY_KEY],
    [GAMIFICATION_CHARITY_CONTRIBUTIONS_QUERY_KEY],
    [WALK_BADGE_SERIES_QUERY_KEY],
  ],
  waits: true,
})

const earned = () => [[GAMIFICATION_ACHIEVEMENTS_QUERY_KEY], [GAMIFICATION_POINTS_QUERY_KEY]]

/** Declaring an achievement again changes nothing. */
export const useDeclareAchievementMutation = mutation({
  ifLost: 'again',
  send: (achievement: { code: string }, { api }) => api.post('/gamification/achievements', achievement),
  refresh: earned,
})

/** From then on their berries count as collected. */
export const useMarkAchievementsAsViewedMutation = mutation({
  ifLost: 'again',
  send: (_: void, { api }) => api.post('/gamification/achievements/mark_as_viewed', {}),
  refresh: earned,
})

/** What the server has confirmed shows at once, even if the player can't be loaded again. */
export function notePlayer({ cache, hasSessionEnded }: Tools, confirmed: Partial<GamificationPlayer>) {
  if (hasSessionEnded()) return
  cache.setQueryData<GamificationPlayer>(
    useGetPlayerQuery.getKey(),
    (player) => player && { ...player, ...confirmed },
  )
}

/** The member wears another avatar, which others see too. */
export const useSetPlayerMutation = mutation({
  ifLost: 'again',
  async send({ characterId }: { characterId: string }, tools) {
    await tools.api.patch('/gamification/player', { character_id: characterId })
    notePlayer(tools, { characterId })
  },
  refresh: () => [
    [GAMIFICATION_PLAYER_QUERY_KEY],
    [WALKING_CHALLENGE_LEADERBOARDS_QUERY_KEY],
    [GAMIFICATION_CHARITY_CONTRIBUTIONS_QUERY_KEY],
  ],
})
