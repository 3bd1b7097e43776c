/*
 * Pins down where places stand on the two shapes, and how large the drawing is with its padding
 * and scale.
 */
import { getProgressPathBox, getProgressPathPositionForIndex, measurePath } from './positions'
import { curvyPathProperties as curve, verticalSineWavePathProperties as wave } from './shapes'

test.each([
  ['the first of 20 on the curve', curve, 20, 0, [45.8, 6.5]],
  ['the last of 20 on the curve', curve, 20, 19, [171.4, 1325.5]],
  ['a lone place on the curve', curve, 1, 0, [45.8, 6.5]],
  ['the first of 25 on the wave', wave, 25, 0, [25, 0]],
  ['the one in the middle of the wave', wave, 25, 12, [35, 2125]],
  ['the last of 25 on the wave', wave, 25, 24, [25, 4250]],
])('%s', (_, shape, itemCount, index, [x, y]) => {
  // With 0 digits, `toBeCloseTo` allows a difference of just under 0.5. On the wave, place 12 of
  // 25 is at 12 / 24, half of the 4250 down, where the swing is 10 to the right of 25.
  const point = getProgressPathPositionForIndex(itemCount, index, shape)
  expect(point.x).toBeCloseTo(x!, 0)
  expect(point.y).toBeCloseTo(y!, 0)
})

test('the second place on the curve stands a little nearer to the first', () => {
  const line = measurePath(curve.serializedPath(20))
  // An offset of -0.15 puts place 1 at 0.85 of the 19 steps.
  const { x, y } = line.getPointAtLength((0.85 / 19) * line.getTotalLength())
  expect(getProgressPathPositionForIndex(20, 1, curve)).toEqual({ x, y })
})

test.each([
  ['the curve on a phone', curve, 390, { boxHeight: 1446, scale: 390 / 454 }],
  ['the curve on a tablet', curve, 800, { boxHeight: 1446, scale: 1 }],
  ['the wave, as high as its places', wave, 390, { boxHeight: 25 * 170 + 80, scale: 1 }],
])('the room for %s', (_, shape, windowWidth, expected) => {
  // The curve is 342 + 2 * 56 = 454 wide, so a window of 390 shrinks it and one of 800 doesn't
  // enlarge it.
  expect(getProgressPathBox(25, shape, windowWidth)).toMatchObject(expected)
})
