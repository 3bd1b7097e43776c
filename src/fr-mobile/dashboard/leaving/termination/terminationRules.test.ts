import { canBeEnded, troubleBetween } from './terminationRules'

beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 5, 15, 9) }))
afterEach(() => jest.useRealTimers())

test.each([
  ['2026-06-15', true],
  ['2026-06-16', false],
  ['2027-07-01', false],
])('a contract that began on %s can be ended: %s', (startDate, expected) => {
  expect(canBeEnded({ startDate })).toBe(expected)
})

test.each([
  [null, '2027-07-01', 'noEnd'],
  ['2027-07-31', '2027-07-01', 'paidTwice'],
  ['2027-07-01', '2027-07-01', 'paidTwice'],
  ['2027-06-30', '2027-07-01', undefined],
  ['2027-06-29', '2027-07-01', 'gap'],
  ['2027-06-14', '2027-07-01', undefined],
  ['2027-07-31', null, undefined],
])('an own contract until %s, and a job’s cover from %s: %s', (endDate, startDate, trouble) => {
  expect(troubleBetween({ endDate }, { startDate })).toBe(trouble)
})
