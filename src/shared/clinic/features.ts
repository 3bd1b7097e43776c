import { clinicBooking } from './booking/feature'
import { bookingSlots } from './booking/slots/feature'
import { bookingTherapists } from './booking/therapists/feature'
import { bookingCalendar } from './booking/calendar/feature'
import { bookingSummary } from './booking/summary/feature'
import { upcomingSessions } from './booking/sessions/feature'
import { videoSession } from './booking/video/feature'
import { clinicPhone } from './phone/feature'
import { medicalTeam } from './team/feature'

/** What every country with a clinic mounts. */
export const clinicFeatures = [
  medicalTeam,
  clinicBooking,
  upcomingSessions,
  videoSession,
  bookingTherapists,
  bookingSlots,
  clinicPhone,
  bookingSummary,
  bookingCalendar,
] as const
