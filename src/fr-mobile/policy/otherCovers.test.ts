/*
 * Tries the edges of the two-year window against a fixed today: counted back from 2026-10-12, the
 * oldest day is 2024-10-12, which still counts, unlike 2024-10-11.
 */
import { mayStillBeClaimed } from './otherCovers'

test.each([
  [false, 'is to come', false, null],
  [true, 'runs beside the present one', true, null],
  [true, 'ended last month', true, '2026-09-30'],
  [true, 'ended two years ago to the day', true, '2024-10-12'],
  [false, 'ended before that', true, '2024-10-11'],
])('it is %s that a care under a cover that %s may still be claimed', (expected, _, isStarted, endDate) => {
  expect(mayStillBeClaimed([{ isStarted, endDate }], '2026-10-12')).toBe(expected)
})
