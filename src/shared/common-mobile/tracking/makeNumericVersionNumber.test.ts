import { makeNumericVersionNumber } from './makeNumericVersionNumber'

test.each([
  ['1.272.0', 10027200000],
  ['12.0.1', 120000000001],
  ['v3.10-beta.4', 30001000000],
  ['unknown', 0],
])('version %s is %d', (version, number) => expect(makeNumericVersionNumber(version)).toBe(number))
