/*
 * Works out when a professional can still be booked. Fixed daily times on the coming weekdays are
 * laid out as candidates, then those before the opening moment and those overlapping a session
 * that holds its slot are dropped. The team's list reuses this for each session type and keeps the
 * earliest start, so its answer follows the diary and the clock at each call.
 */
import type { TherapistBookingSessionType } from '../../../../src/api-sdk/clinic/bookingRecords'
import type { World } from '../../../world'
import type { Professional } from '../sampleTeam'
import { atClinic, dayAtClinic, HOUR, MINUTE } from './clock'
import { diaryOf, holdsItsSlot } from './diary'
import { offers } from './offer'

const HOURS = ['09:00', '10:00', '14:00', '17:30']
const WORKING_DAYS = 10

function workingDaysFrom(moment: number) {
  const first = Date.parse(dayAtClinic(moment))
  // Twenty calendar days hold at least fourteen weekdays, so the slice can always fill its ten.
  // Sunday is 0 and Saturday 6, the two days that leave no remainder.
  return Array.from({ length: 2 * WORKING_DAYS }, (_, days) => new Date(first + days * 24 * HOUR))
    .filter((date) => date.getUTCDay() % 6 !== 0)
    .slice(0, WORKING_DAYS)
    .map((date) => date.toISOString().slice(0, 10))
}

/** The starts that are still free, soonest first. */
export function freeStarts(
  world: World,
  { id, takesBookingsFrom, medicalSpecialty, isOnLeave, user }: Professional,
  type: TherapistBookingSessionType,
  minutes: number,
) {
  const isAway = isOnLeave || user?.isDeleted
  if (!takesBookingsFrom || isAway || !offers[type].heldBy.includes(medicalSpecialty)) return []
  const from = Math.max(takesBookingsFrom, Date.now())
  const taken = diaryOf(world).sessions.filter((one) => one.medicalAdminId === id && holdsItsSlot(one))
  // Both comparisons are strict, so a session that ends at 10:00 leaves the 10:00 start free.
  return workingDaysFrom(from)
    .flatMap((day) => HOURS.map((time) => atClinic(day, time)))
    .filter((start) => start >= from)
    .filter((start) => !taken.some((one) => one.startsAt < start + minutes * MINUTE && start < one.endsAt))
}

/** What the team's list says of a professional's diary. Nothing for one who can't be booked at all. */
export function bookingOf(world: World, professional: Professional) {
  if (!professional.therapistBookingTherapistId) return undefined
  const starts = (Object.keys(offers) as TherapistBookingSessionType[]).flatMap((type) =>
    freeStarts(world, professional, type, offers[type].configurations[0].duration),
  )
  // Math.min of no starts is Infinity, which toISOString can't convert, hence the null.
  return { cachedNextAvailability: starts.length ? new Date(Math.min(...starts)).toISOString() : null }
}
