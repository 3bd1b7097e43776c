import type { GamificationPlayer, GamificationStore } from '../../../src/api-sdk/fr/gamification'
import type { BadgeSeries, WalkStreak } from '../../../src/api-sdk/fr/walk'
import { day } from '../../http'

export interface Achievement {
  code: string
  isViewed: boolean
}

/** One member in the game. */
export interface Player extends GamificationPlayer {
  name: string
  /** The berries of earlier days, which nothing here explains any more. */
  earlierBerries: number
  achievements: Achievement[]
  spent: { code: string; points: number }[]
  streaks: WalkStreak[]
  badges: BadgeSeries[]
  /** Gifts of the common path that the member has taken. */
  rewards: { id: string; points: number }[]
  acceptedInvites: number
  /** Their steps of a week, as a share of what the phone has counted. */
  share: number
  missingDays: string[]
  /** What the app has sent. */
  starts: unknown[]
  walks: { day: string; steps: number; type: string }[]
  history: { day: string; steps: number }[]
}

export const newPlayer = (id: number | string, name: string): Player => ({
  id: `pl-${id}`,
  token: `player-${id}`,
  walkStartDate: null,
  characterId: null,
  referralCode: `${name.split(' ')[0]?.toUpperCase()}7`,
  hasGivenConsentForWalkingLeaderboard: false,
  hasWalkNotifications: false,
  walkReminder: 'unset',
  name,
  earlierBerries: 0,
  achievements: [],
  spent: [],
  streaks: [],
  badges: [],
  rewards: [],
  acceptedInvites: 0,
  share: 1,
  missingDays: [],
  starts: [],
  walks: [],
  history: [],
})

const badge = (badgeType: string, count: number, daysAgo: number): BadgeSeries => ({
  badgeType,
  count,
  isNew: false,
  firstEarnedAt: `${day(-daysAgo)}T12:00:00Z`,
})

const walker = (id: number, name: string, own: Partial<Player>): Player => ({
  ...newPlayer(id, name),
  walkStartDate: day(-30),
  hasGivenConsentForWalkingLeaderboard: true,
  hasWalkNotifications: true,
  ...own,
})

/** Camille, Sofia, and those who only walk with them. */
export const samplePlayers = (): Record<string, Player> => ({
  101: walker(101, 'Camille Moreau', {
    walkStartDate: day(-23),
    characterId: 'loutre',
    walkReminder: 'lunch',
    earlierBerries: 740,
    achievements: [{ code: 'walking_challenge_referral_used', isViewed: false }],
    spent: [{ code: 'plages', points: 100 }],
    streaks: [
      { endedAt: day(-1), length: 4 },
      { endedAt: day(-9), length: 3 },
    ],
    badges: [
      badge('steps_10k', 6, 20),
      { ...badge('charity_donation', 1, 15), metadata: { berriesDonated: 100 } },
      badge('colleague_invite', 1, 6),
    ],
    rewards: [{ id: 'reward:annecy', points: 0 }],
    acceptedInvites: 1,
    missingDays: [day(-3), day(-2)],
  }),
  151: walker(151, 'Sofia Lopes', {
    walkStartDate: day(-12),
    earlierBerries: 120,
    streaks: [{ endedAt: day(-1), length: 2 }],
    badges: [badge('steps_10k', 1, 8)],
    share: 0.81,
  }),
  181: walker(181, 'Nadia Roche', {
    characterId: 'lynx',
    streaks: [{ endedAt: day(), length: 12 }],
    badges: [badge('steps_10k', 14, 28), badge('streak_7_days', 1, 5), badge('leaderboard_first', 2, 13)],
    acceptedInvites: 3,
    share: 1.18,
  }),
  182: walker(182, 'Théo Garcin', {
    characterId: 'renard',
    streaks: [{ endedAt: day(-1), length: 1 }],
    badges: [badge('steps_10k', 9, 25)],
    share: 1.06,
  }),
  183: walker(183, 'Simon Lemaire', {
    characterId: 'heron',
    badges: [badge('steps_10k', 2, 11)],
    share: 0.7,
  }),
  184: walker(184, 'Rosa Nunes', { characterId: 'renard', share: 0.4 }),
  185: walker(185, 'Arthur Caron', { share: 0 }),
})

/** Colleagues for a league of thousands. Half of them walk more than the phone in hand. */
export const crowd = (size: number) =>
  Array.from(
    { length: size },
    (_, index) =>
      [`crowd-${index}`, walker(index, `Collègue ${index + 1}`, { share: 2 - (2 * index) / size })] as const,
  )

export const stores: GamificationStore[] = [
  {
    code: 'avatars',
    items: [
      { id: 'st-1', code: 'heron', points: 150 },
      { id: 'st-2', code: 'lynx', points: 300 },
    ],
  },
  { code: 'charities', items: [{ id: 'st-3', code: 'plages', points: 100 }] },
  { code: 'vouchers', items: [{ id: 'st-4', code: 'bon-10', points: 1000 }] },
  // A euro off an order of the shop.
  {
    code: 'shop',
    items: [{ id: '1e59536c-2538-4e9c-8526-7f1cc885b4c1', code: 'shop_discount', points: 100 }],
  },
]

/** Who gave what to a good cause, and how many days ago. Somebody without a name doesn't show in the league. */
export const contributions: Record<string, [playerId: number | null, amount: number, daysAgo: number][]> = {
  plages: [
    [181, 4000, 1],
    [null, 3000, 2],
    [183, 2600, 5],
    [184, 2000, 8],
    [182, 700, 12],
    [101, 100, 15],
  ],
}
