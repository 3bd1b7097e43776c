import type { BookingDetails } from '@/api-sdk/es/bookings'
import type { Session } from '@/shared/clinic/booking/sessions/Session'
import { parseBookingDates } from '../booking/bookingDates'

export type UpcomingAppointment = BookingDetails | Session

export const isVirtualBooking = (appointment: UpcomingAppointment): appointment is Session =>
  !('booking' in appointment)

const getBookingStartDate = (appointment: UpcomingAppointment) =>
  isVirtualBooking(appointment) ? appointment.startsAt : parseBookingDates(appointment.booking).start.local

/** Visits and video sessions in one list, in the order of the hours that their cards show. */
export const mergeAppointments = (bookings: BookingDetails[], sessions: Session[]): UpcomingAppointment[] =>
  [...bookings, ...sessions].sort(
    (a, b) => getBookingStartDate(a).getTime() - getBookingStartDate(b).getTime(),
  )
