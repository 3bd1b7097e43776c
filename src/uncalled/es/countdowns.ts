// How far off an appointment is. What cards show of a visit is the clinic's clock, so the moments are read here.
import { differenceInDays } from 'date-fns/differenceInDays'
import { parseBookingDates } from '@/es-mobile/dashboard/booking/bookingDates'
import { isVirtualBooking, type UpcomingAppointment } from '@/es-mobile/dashboard/health/appointments'

function momentsOf(appointment: UpcomingAppointment) {
  if (isVirtualBooking(appointment)) return { start: appointment.startsAt, end: appointment.endsAt }
  const { start, end } = parseBookingDates(appointment.booking)
  return { start: start.utc, end: end.utc }
}

/** Whole days until it begins, or since then. */
export const inHowManyDays = (appointment: UpcomingAppointment, now = new Date()) =>
  Math.abs(differenceInDays(momentsOf(appointment).start, now))

/** Whole minutes until it begins, or since then. */
export const inHowManyMinutes = (appointment: UpcomingAppointment, now = new Date()) =>
  Math.floor(Math.abs(momentsOf(appointment).start.getTime() - now.getTime()) / 60_000)

export function isBookingInProgress(appointment: UpcomingAppointment, now = new Date()) {
  const { start, end } = momentsOf(appointment)
  return start <= now && now <= end
}
