import { callableNumber, internationalNumber } from './phoneNumbers'

test.each([
  ['06 12 34 56 78 ', '06 12 34 56 78', '+33612345678'],
  ['+32 470 12 34 56', '+32 470 12 34 56', '+32470123456'],
  ['+33 (0)6 12 34 56 78', '+33612345678', '+33612345678'],
  ['0692 12 34 56', '+262692123456', '+262692123456'],
  ['0696 12 34 56', '+596696123456', '+596696123456'],
  ['06 12 34', undefined, undefined],
  ['', undefined, undefined],
])('"%s" is called by %p, from elsewhere by %p', (typed, callable, international) => {
  expect(callableNumber(typed)).toBe(callable)
  expect(internationalNumber(typed)).toBe(international)
})
