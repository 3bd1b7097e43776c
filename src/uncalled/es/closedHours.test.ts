/*
 * Tries both checks on either side of opening on Monday and closing on Friday.
 */
import { isWeekdayMorningOffline, isWeekend } from './closedHours'

// The 1st of March 2027 is a Monday.
test.each([
  ['01T08:59', true, false],
  ['01T09:00', false, false],
  ['04T18:00', false, false],
  ['05T17:59', false, false],
  ['05T18:00', false, true],
  ['06T08:59', false, true],
  ['07T12:00', false, true],
])('%s is a morning before the opening: %s, the weekend: %s', (moment, isMorning, isOver) => {
  // Without a zone the text is read as local time, which getHours also uses.
  const date = new Date(`2027-03-${moment}`)
  expect([isWeekdayMorningOffline(date), isWeekend(date)]).toEqual([isMorning, isOver])
})
