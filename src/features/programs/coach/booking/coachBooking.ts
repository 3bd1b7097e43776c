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

/** Whether a coach is free soon enough for somebody who joins. The last day counts until midnight. */
export function isBookingOffered(
  program: Program,
  medicalAdmins: readonly Pick<MedicalAdmin, 'id' | 'booking'>[],
  today: string,
) {
  if (!getBookingSessionType(program)) return false
  const limit = endOfDay(addDays(parseDate(today), program.bookingFlow?.maxDaysForEnrollmentBooking ?? 0))
  return getBookableCoaches(program, medicalAdmins).some(
    ({ booking }) => booking?.cachedNextAvailability && createDate(booking.cachedNextAvailability) <= limit,
  )
}
