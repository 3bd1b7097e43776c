import { samples as bookingSlots } from '@/shared/clinic/booking/slots/samples'
import { samples as bookingSummary } from '@/shared/clinic/booking/summary/samples'
import { samples as bookingTherapists } from '@/shared/clinic/booking/therapists/samples'
import { samples as medicalTeam } from '@/shared/clinic/team/samples'
import { sampleRoutes } from '@test/routes/samples'
import { appointment } from './appointment/feature'

const session = { params: { sessionId: 's61' } }

export const samples = {
  ...sampleRoutes(appointment, {
    UserBooking: { bookingId: 6502 },
    BookingScheduling: { bookingId: 6501 },
    BookingRescheduledSuccessModal: {
      doctorName: 'Dra. Elena Ortega Ruiz',
      start: '2040-01-09T08:00:00.000Z',
    },
  }),
  ...bookingSlots,
  ...bookingSummary,
  ...bookingTherapists,
  ...medicalTeam,
  Wellbeing: { member: 6107 },
  MindScreen: { member: 6107 },
  UserVirtualBooking: { params: { id: 's61' } },
  UpcomingSession: session,
  UpcomingSessionResolution: session,
  BookingCancelSessionModal: session,
  ClinicMobileVideoSessionContainer: session,
}
