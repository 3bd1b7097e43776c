/*
 * Checks the geometry of the wheel by numbers, without rendering anything.
 */
import { getPositionForCategoryScore, lineBetween } from './positions'

const SIZE = 335
const CENTRE = SIZE / 2

// In the fourth row the reach is 167.5 - 10 - 85 = 72.5. A score of 75 from a least of 50 covers
// half of it: 85 + 36.25 = 121.25. Index 1 of 4 points to the right.
test.each([
  ['the least that the answers allow', { score: 33, min: 33 }, 0, 1, [CENTRE, CENTRE - 85]],
  ['a full score', { score: 100, min: 33 }, 0, 1, [CENTRE, 10]],
  ['a full score before it moves', { score: 100, min: 33 }, 0, 0, [CENTRE, CENTRE - 85]],
  ['half of the way, to the right', { score: 75, min: 50 }, 1, 1, [CENTRE + 121.25, CENTRE]],
  ['answers that allow one score only', { score: 100, min: 100 }, 2, 1, [CENTRE, CENTRE + 85]],
])('%s', (_, score, index, progress, [x, y]) => {
  const point = getPositionForCategoryScore(score, index, 4, SIZE, progress)
  expect(point.x).toBeCloseTo(x!)
  expect(point.y).toBeCloseTo(y!)
})

test('a line is a bar that is turned about its middle', () => {
  expect(lineBetween({ x: 10, y: 0 }, { x: 0, y: 10 })).toEqual({
    middle: { x: 5, y: 5 },
    length: Math.hypot(10, 10),
    degrees: 135,
  })
})
