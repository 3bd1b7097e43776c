import { isBusinessHour } from './businessHours'

// The 1st of March 2027 is a Monday.
test.each([
  ['01T08:59', false],
  ['01T09:00', true],
  ['04T18:00', false],
  ['05T17:59', true],
  ['05T18:00', false],
  ['06T08:59', false],
  ['07T12:00', false],
])('at %s the team is there: %s', (moment, isOpen) => {
  expect(isBusinessHour(new Date(`2027-03-${moment}`))).toBe(isOpen)
})
