// The walking challenge. Who the player is and what their berries buy lies in gamification.ts.
import { filtered, ifMissing, mutation, query, url, type CamelCaseApi } from '../core'
import { deleteOnce } from '../core/deleteOnce'
import { orElse, orFalse, type CallerOptions } from '../core/endpoints'
import {
  GAMIFICATION_ACHIEVEMENTS_QUERY_KEY,
  GAMIFICATION_PLAYER_QUERY_KEY,
  GAMIFICATION_POINTS_QUERY_KEY,
  WALK_BADGE_SERIES_QUERY_KEY,
  WALKING_CHALLENGE_LEADERBOARDS_QUERY_KEY,
  notePlayer,
  type WalkReminderTime,
} from './gamification'

export const WALK_ELIGIBILITY_QUERY_KEY = 'WALK_ELIGIBILITY_QUERY'
export const WALK_USER_INFO_QUERY_KEY = 'WALK_USER_INFO_QUERY'
export const WALK_STATISTICS_QUERY_KEY = 'WALK_STATISTICS_QUERY'
export const WALK_STREAKS_QUERY_KEY = 'WALK_STREAKS_QUERY'
export const WALK_INVITES_STATS_QUERY_KEY = 'WALK_INVITES_STATS_QUERY'
export const WALK_COLLECTIVE_CHALLENGE_QUERY_KEY = 'WALK_COLLECTIVE_CHALLENGE_QUERY'
export const WALKING_CHALLENGE_NOTIFICATIONS_QUERY_KEY = 'WALKING_CHALLENGE_NOTIFICATIONS_QUERY'
export const WALKING_MISSING_HISTORY_KEY = 'WALKING_MISSING_HISTORY'

export interface WalkEligibility {
  canAccessJourney: boolean
  /** The member's company has announced a launch that is still to come. */
  canAccessPrelaunch: boolean
  companyName?: string | null
  /** A day. */
  launchDay?: string | null
  /** With fewer players the league doesn't open, and the walk asks to invite. */
  minCompetitors?: number | null
  collectiveChallenge?: { code: string; endDate: string; isOngoing: boolean } | null
}

export const useGetWalkEligibilityQuery = query(() => ({
  key: [WALK_ELIGIBILITY_QUERY_KEY],
  get: url<WalkEligibility>`/gamification/walking_challenge/eligibility`,
  shape: {
    canAccessJourney: 'boolean',
    canAccessPrelaunch: orFalse,
    'companyName?': 'string',
    'launchDay?': 'string',
    'minCompetitors?': 'number',
    'collectiveChallenge?': orElse({ code: 'string', endDate: 'string', isOngoing: 'boolean' }, null),
  },
}))

export interface WalkUserInfo {
  firstName?: string | null
  /** The member's company. */
  accountName?: string | null
}

export const useGetWalkUserInfoQuery = query(() => ({
  key: [WALK_USER_INFO_QUERY_KEY],
  get: url<WalkUserInfo>`/gamification/walking_challenge/user_info`,
  shape: { 'firstName?': 'string', 'accountName?': 'string' },
}))

/** No screen shows them yet. */
export const useGetWalkStatisticsQuery = query(() => ({
  key: [WALK_STATISTICS_QUERY_KEY],
  get: url<Record<string, unknown>>`/gamification/walking_challenge/statistics`,
  shape: { '*': 'unknown' },
}))

/** Days in a row with a brisk walk. */
export interface WalkStreak {
  /** The last of its days. */
  endedAt: string
  length: number
}

/** Whose: another player's, or without an id the member's own. */
interface OfPlayer {
  appUserId?: string
}

const streaksQuery = query((appUserId: string | undefined) => ({
  key: [WALK_STREAKS_QUERY_KEY, appUserId],
  get: {
    ...url<WalkStreak[]>`/gamification/walking_challenge/streaks?app_user_id=${appUserId}`,
    ready: true,
  },
  shape: [{ endedAt: 'string', length: 'number' }],
}))
/** The newest first. */
export const useGetWalkStreaksQuery = <Out = WalkStreak[]>(
  { appUserId }: OfPlayer = {},
  options?: CallerOptions<WalkStreak[], Out>,
) => streaksQuery(appUserId, options)

export interface WalkLeaderboardEntry {
  appUserId: string
  position: number
  isSelf: boolean
  stepsCount: number
  name?: string | null
  avatarCharacterId?: string | null
}

/** A league of one week. */
export interface WalkLeaderboard {
  /** "company" is the one that the app shows. */
  scope: string
  /** All who could take part, walkers or not. */
  scopeSize?: number | null
  leagueName?: string | null
  entries: WalkLeaderboardEntry[]
  /** The member's own place. */
  statistics: { position?: number | null; totalCount: number }
}

const leaderboardsQuery = query((pastWeek: string | undefined) => ({
  key: [WALKING_CHALLENGE_LEADERBOARDS_QUERY_KEY, pastWeek],
  get: filtered<WalkLeaderboard[]>('/gamification/walking_challenge/leaderboards', { past_week: pastWeek }),
  shape: [
    {
      scope: 'string',
      entries: ifMissing(
        [{ appUserId: 'string', position: 'number', isSelf: 'boolean', stepsCount: 'number' }],
        [],
      ),
      statistics: { 'position?': 'number', totalCount: 'number' },
    },
  ],
}))
/** `pastWeek` is the Monday of an earlier week. */
export const useGetWalkingChallengeLeaderboardsQuery = <Out = WalkLeaderboard[]>({
  pastWeek,
  ...options
}: { pastWeek?: string } & CallerOptions<WalkLeaderboard[], Out> = {}) => leaderboardsQuery(pastWeek, options)

export interface WalkTopInviter {
  playerId: string
  appUserId: string
  name: string
  acceptedInvites: number
}

/** Who has brought most colleagues wears the crown. Several do on a tie. */
export interface WalkInvitesStats {
  topInviters: WalkTopInviter[]
  currentUserAcceptedInvites: number
}

export const useGetWalkInvitesStatsQuery = query(() => ({
  key: [WALK_INVITES_STATS_QUERY_KEY],
  get: url<WalkInvitesStats>`/gamification/walking_challenge/invites_stats`,
  shape: {
    topInviters: ifMissing(
      [{ playerId: 'string', appUserId: 'string', name: 'string', acceptedInvites: 'number' }],
      [],
    ),
    currentUserAcceptedInvites: 'number',
  },
}))

/** How often a player has earned one kind of badge. */
export interface BadgeSeries {
  badgeType: string
  count: number
  /** The player hasn't seen it yet. */
  isNew?: boolean | null
  firstEarnedAt?: string | null
  metadata?: { berriesDonated?: number | null } | null
}

const badgesQuery = query((appUserId: string | undefined) => ({
  key: [WALK_BADGE_SERIES_QUERY_KEY, appUserId],
  get: {
    ...url<{ badgeSeries: BadgeSeries[] }>`/gamification/badges/series?app_user_id=${appUserId}`,
    ready: true,
  },
  shape: { badgeSeries: ifMissing([{ badgeType: 'string', count: 'number' }], []) },
}))
export const useGetBadgesQuery = <Out = { badgeSeries: BadgeSeries[] }>(
  { appUserId }: OfPlayer = {},
  options?: CallerOptions<{ badgeSeries: BadgeSeries[] }, Out>,
) => badgesQuery(appUserId, options)

/** How far the whole company has come. */
export interface WalkCollectiveChallengeProgress {
  /** Those that this member has taken. */
  collectedRewards: { id: string }[]
  playersCount: number
  targetStepsCount: number
  totalStepsCount: number
}

export const useGetWalkCollectiveChallengeProgress = query(() => ({
  key: [WALK_COLLECTIVE_CHALLENGE_QUERY_KEY],
  get: url<WalkCollectiveChallengeProgress>`/gamification/walk_collective_challenge/progress`,
  shape: {
    collectedRewards: ifMissing([{ id: 'string' }], []),
    playersCount: 'number',
    targetStepsCount: 'number',
    totalStepsCount: 'number',
  },
}))

/** Past days whose steps the server lacks. */
export interface MissingWalkingHistory {
  days?: string[] | null
}

const missingHistory = url<MissingWalkingHistory>`/gamification/walking_history/missing`
export const getMissingWalkingHistory = (api: CamelCaseApi) => api.get(missingHistory)

const A_DAY = 86_400_000
/** With each day of the phone's calendar, another one has ended. */
export const useGetMissingWalkingHistoryQuery = query((today: string) => ({
  key: [WALKING_MISSING_HISTORY_KEY, today],
  get: missingHistory,
  shape: { 'days?': ['string'] },
  own: { staleTime: A_DAY, gcTime: A_DAY },
}))

export interface WalkingHistoryUpdate {
  days: { day: string; steps: number }[]
}
export const patchWalkingHistory = (api: CamelCaseApi, history: WalkingHistoryUpdate) =>
  api.patch('/gamification/walking_history', history)

export const useSetWalkingHistoryMutation = mutation({
  ifLost: 'again',
  send: (history: WalkingHistoryUpdate, { api }) => patchWalkingHistory(api, history),
  refresh: () => [[WALKING_MISSING_HISTORY_KEY]],
})

/** What starts a walk: who invited the member, and what the phone has counted so far. */
export interface WalkingChallengeProgress {
  referral_code?: string
  day: string
  start_date: string
  day_steps_count: number
  week_steps_count: number
  month_steps_count: number
  total_steps_count: number
}

const progress = '/gamification/walking_challenge/progress'

export const useSetWalkingChallengeProgressMutation = mutation({
  ifLost: 'again',
  async send(start: WalkingChallengeProgress, tools) {
    await tools.api.patch(progress, start)
    notePlayer(tools, { walkStartDate: start.start_date })
  },
  refresh: () => [[GAMIFICATION_ACHIEVEMENTS_QUERY_KEY], [GAMIFICATION_PLAYER_QUERY_KEY]],
})

/** The member leaves the challenge. */
export const useUnsetWalkingChallengeProgressMutation = mutation({
  ifLost: 'settled',
  async send(_: void, tools) {
    await deleteOnce(tools, progress)
    notePlayer(tools, { walkStartDate: null })
  },
  refresh: () => [[WALKING_CHALLENGE_LEADERBOARDS_QUERY_KEY], [GAMIFICATION_PLAYER_QUERY_KEY]],
})

/** One walk for each day: a second is refused with the `code` "already_submitted". */
export const useCreateWalkBriskMutation = mutation({
  ifLost: 'again',
  send: (walk: { day: string; steps: number; type: string }, { api }) =>
    api.post('/gamification/walking_challenge/brisk', walk),
  refresh: () => [
    [GAMIFICATION_ACHIEVEMENTS_QUERY_KEY],
    [GAMIFICATION_POINTS_QUERY_KEY],
    [WALK_STREAKS_QUERY_KEY],
  ],
})

const consent = '/gamification/walking_challenge/leaderboard_consent'
const shown = () => [[GAMIFICATION_PLAYER_QUERY_KEY], [WALKING_CHALLENGE_LEADERBOARDS_QUERY_KEY]]

/** The member agrees to be shown in the league. */
export const useSetWalkLeaderboardConsentMutation = mutation({
  ifLost: 'again',
  inTurn: 'league-consent',
  async send(_: void, tools) {
    await tools.api.post(consent)
    notePlayer(tools, { hasGivenConsentForWalkingLeaderboard: true })
  },
  refresh: shown,
})
export const useUnsetWalkLeaderboardConsentMutation = mutation({
  ifLost: 'settled',
  inTurn: 'league-consent',
  async send(_: void, tools) {
    await deleteOnce(tools, consent)
    notePlayer(tools, { hasGivenConsentForWalkingLeaderboard: false })
  },
  refresh: shown,
})

export const useSetWalkReminderMutation = mutation({
  ifLost: 'again',
  async send({ dayTime }: { dayTime: WalkReminderTime }, tools) {
    await tools.api.patch('/gamification/walking_challenge/reminder', { day_time: dayTime })
    notePlayer(tools, { walkReminder: dayTime })
  },
  refresh: () => [[GAMIFICATION_PLAYER_QUERY_KEY]],
})

const notifications = '/gamification/walking_challenge/notifications'
const notified = () => [[GAMIFICATION_PLAYER_QUERY_KEY], [WALKING_CHALLENGE_NOTIFICATIONS_QUERY_KEY]]

export const useSetWalkNotificationsMutation = mutation({
  ifLost: 'again',
  async send(_: void, tools) {
    await tools.api.post(notifications)
    notePlayer(tools, { hasWalkNotifications: true })
  },
  refresh: notified,
})
export const useUnsetWalkNotificationsMutation = mutation({
  ifLost: 'settled',
  async send(_: void, tools) {
    await deleteOnce(tools, notifications)
    notePlayer(tools, { hasWalkNotifications: false })
  },
  refresh: notified,
})

/** The badge is named by the time when it was first earned. */
export const useMarkBadgeAsDisplayedAtMutation = mutation({
  ifLost: 'again',
  send: ({ displayedAt }: { displayedAt: string }, { api }) =>
    api.post('/gamification/badges/mark_as_displayed', { displayed_at: displayedAt }),
  refresh: () => [[WALK_BADGE_SERIES_QUERY_KEY]],
})

/** The berries of one milestone, which each member takes once. */
export const useCollectCollectiveChallengeRewardMutation = mutation({
  ifLost: 'again',
  send: ({ rewardId }: { rewardId: string }, { api }) =>
    api.post('/gamification/walk_collective_challenge/collect', { reward_id: rewardId }),
  refresh: () => [[WALK_COLLECTIVE_CHALLENGE_QUERY_KEY], [GAMIFICATION_POINTS_QUERY_KEY]],
})
