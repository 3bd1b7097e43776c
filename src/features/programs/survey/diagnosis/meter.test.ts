import { segmentsOf, strokePropsForPosition } from './meter'

test.each([
  ['far away', 90, [14, 42]],
  ['just after its start', 20, [32, 24]],
  ['just before its end', 55, [14, 29]],
  ['in its middle, which cuts nothing', 35, [14, 42]],
])('a segment keeps clear of a cursor %s', (_name, cursor, [start, length]) => {
  const line = { length: 100, cursor, positionToPathOffset: (position: number) => position }
  const stroke = strokePropsForPosition(10, 60, line)
  expect(stroke).toEqual({ strokeDashoffset: -start!, strokeDasharray: `${length} 100`, opacity: 1 })
})

test('one of 8 units or less is hidden, and each level has its part of the line', () => {
  const line = { length: 100, cursor: 90, positionToPathOffset: (position: number) => position }
  expect(strokePropsForPosition(10, 18, line).opacity).toBe(0)
  const levels = [85, 50, 15].map((gradientTextPosition) => ({ gradientTextPosition })) as never
  expect(segmentsOf(levels)).toEqual([
    { from: 0, to: 32.5 },
    { from: 32.5, to: 67.5 },
    { from: 67.5, to: 100 },
  ])
})
