import type { Session } from '@/shared/clinic/booking/sessions/Session'
import { isLateCancellation } from '../booking/lateCancellation'
import { mergeAppointments } from './appointments'

const booking = { id: 1, startLocaltime: '2027-07-05 10:00', endLocaltime: '2027-07-05 10:30', timezone: 2 }

test.each([
  ['64000', '2027-07-03T08:00:00Z', false],
  ['64000', '2027-07-03T08:01:00Z', true],
  ['64000', '2027-07-05T18:00:00Z', true],
  ['01000', '2027-07-05T07:00:00Z', false],
])('cancelling specialty %s at %s is late: %s', (specialtyCode, now, isLate) => {
  expect(isLateCancellation({ ...booking, specialtyCode }, Date.parse(now))).toBe(isLate)
})

test('a visit stands between the video sessions of the half hours before and after it', () => {
  const visit = { booking, clinic: {} }
  const [before, after] = [9, 10].map((hour) => ({ startsAt: new Date(2027, 6, 5, hour, 30) }) as Session)
  expect(mergeAppointments([visit], [after!, before!])).toEqual([before, visit, after])
})
