import { isBookingOffered } from './coachBooking'

const today = '2026-03-10'
const at = (day: number, hour: number, minute = 0) => new Date(2026, 2, day, hour, minute).toISOString()

type Program = Parameters<typeof isBookingOffered>[0]
const program = {
  bookingFlow: { maxDaysForEnrollmentBooking: 7, maxDaysForPostExerciseBooking: 14 },
  clinicBookingSessionType: 'physiotherapy',
  coaches: [{ medicalAdminId: 'noe' }, { medicalAdminId: 'ana' }],
} as Program
const onlyToday = { ...program, bookingFlow: { maxDaysForEnrollmentBooking: 0 } } as Program

test.each<[string, boolean, Program, Record<string, string | null>]>([
  ['a coach is free within the week', true, program, { noe: at(11, 9) }],
  ['one of two is', true, program, { noe: at(30, 9), ana: at(12, 9) }],
  ['the last hour of the last day', true, program, { noe: at(17, 23, 59) }],
  ['the day after', false, program, { noe: at(18, 0) }],
  ['later today, where only today counts', true, onlyToday, { noe: at(10, 18) }],
  ['tomorrow, where only today counts', false, onlyToday, { noe: at(11, 9) }],
  ['a coach without free hours', false, program, { noe: null }],
  ['only somebody else is free', false, program, { max: at(11, 9) }],
  ['nobody can be booked', false, program, {}],
  ['a programme without a booking', false, { ...program, bookingFlow: null }, { noe: at(11, 9) }],
  ['no kind of session', false, { ...program, clinicBookingSessionType: '' }, { noe: at(11, 9) }],
  ['an unknown kind', false, { ...program, clinicBookingSessionType: 'surgery' }, { noe: at(11, 9) }],
])('%s: %s', (_, isOffered, offering, free) => {
  const team = Object.entries(free).map(([id, cachedNextAvailability]) => ({
    id,
    booking: { cachedNextAvailability },
  }))
  expect(isBookingOffered(offering, team as never, today, 'joining')).toBe(isOffered)
})

test('a talk that follows a day may be further ahead', () => {
  const team = [{ id: 'noe', booking: { cachedNextAvailability: at(24, 23) } }] as never
  expect(isBookingOffered(program, team, today, 'afterDay')).toBe(true)
  expect(isBookingOffered(program, team, '2026-03-09', 'afterDay')).toBe(false)
})
