import type { WalkCollectiveChallengeMilestone } from '@/api-sdk/content/gamification'
import { formatLargeSteps } from './formatLargeSteps'
import {
  computeCollectiveChallengeProgress,
  getBerriesOfAccount,
  getFirstInterestingStep,
  getStepsToMilestone,
  isReward,
} from './steps'

/** Named "a", "b" and so on, with the berries that follow each. */
const path = (...points: (number | null)[]) =>
  points.map(
    (pointsRewardFollowingTheMilestone, index) =>
      ({ code: 'abcdef'[index], pointsRewardFollowingTheMilestone }) as WalkCollectiveChallengeMilestone,
  )
const compute = (total: number, target: number, points: (number | null)[], ...taken: string[]) =>
  computeCollectiveChallengeProgress(
    total,
    target,
    path(...points),
    taken.map((code) => ({ id: `reward:${code}` })),
  )

const PLAIN = [null, null, null, null, null]
test.each([
  [0, 1_000_000, 0],
  [249_999, 1_000_000, 0],
  [250_000, 1_000_000, 1],
  [2_000_000, 1_000_000, 4],
  [0, 0, 0],
])('%i of %i steps pass %i milestones, and always the start', (total, target, reached) => {
  const { steps, ...counts } = compute(total, target, PLAIN)
  expect(counts).toEqual({ reachableMilestonesCount: 4, reachedMilestonesCount: reached })
  expect(steps.filter((step) => step.reached)).toHaveLength(reached + 1)
})

test('a gift follows its milestone, and is open once that is reached', () => {
  const { steps } = compute(500, 1000, [0, 50, null, 30, 20], 'd')
  expect(steps.map((step) => (isReward(step) ? step.data.id : step.data.code)).join(' ')).toBe(
    'a b reward:b c d reward:d e reward:e',
  )
  expect(steps.filter(isReward).map(({ reached, collected }) => [reached, collected])).toEqual([
    [true, false],
    // Taken, though the target has since been raised.
    [false, true],
    [false, false],
  ])
})

test.each([
  ['a gift that was left behind', 800, ['c'], 2],
  ['the last step reached', 500, ['b', 'c'], 4],
  ['the top, once the challenge is done', 1000, ['b', 'c'], -1],
])('the path opens at %s', (_, total, taken, expected) => {
  // In order: a, b, gift, c, gift, d, e, gift.
  const { steps } = compute(total, 1000, [null, 50, 50, null, 9], ...taken)
  expect(getFirstInterestingStep(steps)).toBe(expected)
})

test('the berries of all players count the milestones that were reached', () => {
  expect(getBerriesOfAccount(compute(500, 1000, [null, 50, 100, 200, 200]).steps, 40)).toBe(6000)
})

test('milestones share the way out evenly', () => {
  const milestones = path(null, null, null, null)
  expect(['a', 'b', 'd'].map((code) => getStepsToMilestone(code, milestones, 1000))).toEqual([0, 333, 1000])
})

test.each([
  [0, '0'],
  [999, '999'],
  [1000, '1\u00a0000'],
  [999_999, '999\u00a0000'],
  [1_500_000, 'millionsSteps 1'],
  [2_500_000_000, 'billionsSteps 2'],
])('%i steps read "%s"', (steps, expected) => {
  const t = ((key: string, { count }: { count: number }) => `${key.split('.')[1]} ${count}`) as Parameters<
    typeof formatLargeSteps
  >[1]
  expect(formatLargeSteps(steps, t)).toBe(expected)
})
