import type { WalkLeaderboardEntry } from '@/api-sdk/fr/walk'
import { leaguePosition } from './leaguePosition'

const entry = (stepsCount: number) => ({ stepsCount }) as WalkLeaderboardEntry

test.each([
  ['her place', [12, 0], 3, 3],
  ['nobody has walked yet', [0, 0], 1, '?'],
  ['an empty league', [], 1, '?'],
  ['she doesn’t show in the league', [12], null, '?'],
])('%s', (_, steps, position, shown) => {
  const league = { entries: steps.map(entry), statistics: { position, totalCount: steps.length } }
  expect(leaguePosition(league)).toBe(shown)
})
