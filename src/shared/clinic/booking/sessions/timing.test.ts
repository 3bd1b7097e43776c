import type { TherapistBookingSession } from '@/api-sdk/clinic/bookingRecords'
import type { ClinicT } from '../../typed'
import { upcomingOf } from './Session'
import { liveDelay, phaseOf } from './timing'

const NOW = new Date(2027, 0, 12, 9, 0).getTime()
const MINUTE = 60
const after = (seconds: number, from = NOW) => new Date(from + seconds * 1000)
const t = ((key: string, values = {}) =>
  [key.split('.').pop(), ...Object.values(values)].join(' ')) as ClinicT

test.each([
  [-45 * MINUTE - 1, 'startedMinutes 45', true, 'done'],
  [-45 * MINUTE, 'startedMinutes 45', true, 'live'],
  [-31, 'startedMinutes 1', true, 'live'],
  [-30, 'startsNow', true, 'live'],
  [5 * MINUTE - 1, 'delayMinutes 5', true, 'live'],
  [5 * MINUTE + 20, 'delayMinutes 5', true, 'early'],
  [5 * MINUTE + 30, 'delayMinutes 6', false, 'early'],
  [60 * MINUTE, 'delayHours 1', false, 'early'],
  [329 * MINUTE, 'delayHours 5', false, 'early'],
  [119 * MINUTE, 'delayHours 1', false, 'early'],
  [360 * MINUTE, 'delayToday', false, 'early'],
  [16 * 60 * MINUTE, undefined, false, 'early'],
])('a session of 45 minutes that starts in %i s reads "%s"', (seconds, delayText, canJoinSession, phase) => {
  const startsAt = after(seconds)
  expect(liveDelay(startsAt, NOW, t)).toEqual({ delayText, canJoinSession })
  expect(phaseOf({ startsAt, endsAt: after(seconds + 45 * MINUTE) }, NOW)).toBe(phase)
})

test('the list holds what has a professional and has not ended, the earliest first', () => {
  const at = (minutes: number) => after(minutes * MINUTE, Date.now()).toISOString()
  const session = (id: string, start: number, expert: object | null = { id: 'ma-3' }) =>
    ({ id, startsAt: at(start), endsAt: at(start + 45), expert }) as TherapistBookingSession
  const listed = upcomingOf(
    [session('later', 600), session('ended', -46), session('nobody', 10, null), session('running', -44)],
    t,
  )
  expect(listed.map(({ id }) => id)).toEqual(['running', 'later'])
})
