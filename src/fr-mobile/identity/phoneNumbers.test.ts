import { callableNumber } from './phoneNumbers'

test.each([
  ['06 12 34 56 78 ', '06 12 34 56 78'],
  ['+32 470 12 34 56', '+32 470 12 34 56'],
  ['0692 12 34 56', '+262692123456'],
  ['0696 12 34 56', '+596696123456'],
  ['06 12 34', undefined],
  ['', undefined],
])('"%s" is called by %p', (typed, callable) => {
  expect(callableNumber(typed)).toBe(callable)
})
