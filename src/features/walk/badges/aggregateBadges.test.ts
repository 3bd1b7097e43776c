import type { GamificationBadge } from '@/api-sdk/content/gamification'
import { logger } from '../logger'
import { aggregateBadges } from './aggregateBadges'

const datoBadges = ['steps_10k', 'moon_landing', 'charity_donation', 'streak_7_days'].map(
  (badgeType) => ({ badgeType }) as GamificationBadge,
)
const steps = { badgeType: 'steps_10k', count: 2 }
const gift = { badgeType: 'charity_donation', count: 1, metadata: { berriesDonated: 300 } }

const reached = (badgeType: string, subtitleContext: object) => ({
  badgeType,
  subtitleContext,
  isNotReached: false,
})
const missed = (badgeType: string, subtitleContext: object) => ({
  badgeType,
  subtitleContext,
  isNotReached: true,
})

const warn = jest.spyOn(logger, 'warn').mockImplementation(() => {})
beforeEach(() => warn.mockClear())

test.each([
  [
    'all, in the editors’ order',
    [gift, steps],
    false,
    [
      reached('steps_10k', { count: 2 }),
      reached('charity_donation', { count: 1, berries: 300 }),
      missed('streak_7_days', { count: 0 }),
    ],
  ],
  ['only what was earned', [steps], true, [reached('steps_10k', { count: 2 })]],
  [
    'a gift that tells no berries, and a series that is still empty',
    [
      { badgeType: 'charity_donation', count: 1 },
      { badgeType: 'streak_7_days', count: 0 },
    ],
    true,
    [reached('charity_donation', { count: 1, berries: 0 }), missed('streak_7_days', { count: 0 })],
  ],
])('%s', (_, badgeSeries, onlyEarned, expected) => {
  expect(aggregateBadges({ datoBadges, badgeSeries, onlyEarned })).toEqual(
    expected.map((badge) => expect.objectContaining(badge)),
  )
  expect(warn.mock.calls).toEqual([[expect.anything(), { badgeType: 'moon_landing' }]])
})
