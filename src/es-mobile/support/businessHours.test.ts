import { isBusinessHour, isWeekdayMorningOffline, isWeekend } from './businessHours'

const rules = { open: isBusinessHour, morning: isWeekdayMorningOffline, weekend: isWeekend }

// The 1st of March 2027 is a Monday.
test.each([
  ['01T08:59', ['morning']],
  ['01T09:00', ['open']],
  ['04T18:00', []],
  ['05T17:59', ['open']],
  ['05T18:00', ['weekend']],
  ['06T08:59', ['weekend']],
  ['07T12:00', ['weekend']],
])('%s is %j', (moment, expected) => {
  const holding = Object.entries(rules).filter(([, holds]) => holds(new Date(`2027-03-${moment}`)))
  expect(holding.map(([name]) => name)).toEqual(expected)
})
