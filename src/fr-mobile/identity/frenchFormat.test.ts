import { formatNumber } from './frenchFormat'

test.each([
  [formatNumber(1234567.891, 2), '1\u202f234\u202f567,89'],
  [formatNumber(-123456), '-123\u202f456'],
  [formatNumber(-0.001, 2), '0,00'],
  [formatNumber(NaN), NaN],
])('%s is written %s', (written, expected) => expect(written).toBe(expected))
