import { addDays } from 'date-fns/addDays'
import { endOfDay } from 'date-fns/endOfDay'
import { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { createDate, parseDate } from '@/foundation/dates'
import type { FullHealthProgram } from '../../program/HealthProgram'

type Program = Pick<FullHealthProgram, 'bookingFlow' | 'clinicBookingSessionType' | 'coaches'>

/** What is booked with the programme's coaches. Nothing where it has no booking, or one that this version doesn't know. */
export const getBookingSessionType = ({ bookingFlow, clinicBookingSessionType }: Program) =>
  bookingFlow
    ? Object.values(TherapistBookingSessionType).find((type) => type === clinicBookingSessionType)
    : undefined

export const getBookableCoaches = <Admin extends Pick<MedicalAdmin, 'id'>>(
  { coaches }: Pick<Program, 'coaches'>,
  medicalAdmins: readonly Admin[],
) => medicalAdmins.filter(({ id }) => coaches.some(({ medicalAdminId }) => medicalAdminId === id))

/** How soon a coach must be free: for somebody who joins, and for a talk that follows a day. */
const LIMITS = {
  joining: 'maxDaysForEnrollmentBooking',
  afterDay: 'maxDaysForPostExerciseBooking',
} as const
export type BookingMoment = keyof typeof LIMITS

/** Whether a coach is free soon enough. The last day counts until midnight. */
export function isBookingOffered(
  program: Program,
  medicalAdmins: readonly Pick<MedicalAdmin, 'id' | 'booking'>[],
  today: string,
  moment: BookingMoment,
) {
  if (!getBookingSessionType(program)) return false
  const limit = endOfDay(addDays(parseDate(today), program.bookingFlow?.[LIMITS[moment]] ?? 0))
  return getBookableCoaches(program, medicalAdmins).some(
    ({ booking }) => booking?.cachedNextAvailability && createDate(booking.cachedNextAvailability) <= limit,
  )
}
