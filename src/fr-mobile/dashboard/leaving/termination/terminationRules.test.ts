import { canBeEnded } from './terminationRules'

beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 5, 15, 9) }))
afterEach(() => jest.useRealTimers())

test.each([
  ['2026-06-15', true],
  ['2026-06-16', false],
  ['2027-07-01', false],
])('a contract that began on %s can be ended: %s', (startDate, expected) => {
  expect(canBeEnded({ startDate })).toBe(expected)
})
