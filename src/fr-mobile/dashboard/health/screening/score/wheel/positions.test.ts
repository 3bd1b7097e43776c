import { getPositionForCategoryScore, toOutline } from './positions'

const SIZE = 335
const CENTRE = SIZE / 2

test.each([
  ['the least that the answers allow', { score: 33, min: 33 }, 0, [CENTRE, CENTRE - 85]],
  ['a full score', { score: 100, min: 33 }, 0, [CENTRE, 10]],
  ['half of the way, to the right', { score: 75, min: 50 }, 1, [CENTRE + 121.25, CENTRE]],
  ['answers that allow one score only', { score: 100, min: 100 }, 2, [CENTRE, CENTRE + 85]],
])('%s', (_, score, index, [x, y]) => {
  const point = getPositionForCategoryScore(score, index, 4, SIZE)
  expect(point.x).toBeCloseTo(x!)
  expect(point.y).toBeCloseTo(y!)
})

test('the outline is closed', () => {
  expect(toOutline([{ x: 1, y: 2 }, { x: 3.14159, y: 4 }])).toBe('M1.0 2.0 L3.1 4.0 Z') // prettier-ignore
})
