import type { Booking } from '@/api-sdk/es/bookings'
import { parseBookingDates } from '../../booking/bookingDates'
import { PSYCHOLOGY } from '../../doctors/specialties/specialties'

export const NOTICE_HOURS = 48

/** Only psychologists ask for notice. */
export const isLateCancellation = (booking: Booking, now: number) =>
  booking.specialtyCode === PSYCHOLOGY &&
  Math.abs(parseBookingDates(booking).start.utc.getTime() - now) < NOTICE_HOURS * 3_600_000
