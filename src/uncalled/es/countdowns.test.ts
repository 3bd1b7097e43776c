/*
 * Asks the three countdown functions about a clinic visit and a video session at the same moment,
 * which must give equal answers.
 */
import type { Session } from '@/shared/clinic/booking/sessions/Session'
import { inHowManyDays, inHowManyMinutes, isBookingInProgress } from './countdowns'

/**
 * 10:00 at two hours ahead of UTC is 08:00Z, when the session starts.
 */
const booking = { id: 1, startLocaltime: '2027-07-05 10:00', endLocaltime: '2027-07-05 10:30', timezone: 2 }

// The first row is 48 hours and one minute ahead, hence 2881; half a minute rounds down to 0.
test.each([
  ['2027-07-03T07:59:00Z', 2, 2881, false],
  ['2027-07-05T07:59:30Z', 0, 0, false],
  ['2027-07-05T08:00:00Z', 0, 0, true],
  ['2027-07-05T08:30:00Z', 0, 30, true],
  ['2027-07-05T08:31:00Z', 0, 31, false],
  ['2027-07-06T08:00:00Z', 1, 1440, false],
])('at %s a visit and a video session of one moment are %i days and %i minutes away', (at, ...expected) => {
  const session = {
    startsAt: new Date('2027-07-05T08:00:00Z'),
    endsAt: new Date('2027-07-05T08:30:00Z'),
  } as Session
  for (const appointment of [session, { booking, clinic: {} }]) {
    const asked = [inHowManyDays, inHowManyMinutes, isBookingInProgress].map((ask) =>
      ask(appointment, new Date(at)),
    )
    expect(asked).toEqual(expected)
  }
})
