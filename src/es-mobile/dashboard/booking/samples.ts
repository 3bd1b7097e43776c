import { sampleRoutes } from '@test/routes/samples'
import { doctorCalendar } from './calendar/feature'
import { booking } from './feature'

const activity = { doctorId: 'zd-1', activityId: 'act-1' }
const slot = { start: '2040-01-09T08:00:00.000Z', end: '2040-01-09T08:30:00.000Z' }

export const samples = {
  ...sampleRoutes(doctorCalendar, { DoctorCalendarModal: activity }),
  ...sampleRoutes(
    booking,
    {
      Booking: { ...activity, slot },
      BookingConfirmation: undefined,
      BookingResultView: { result: 'missing-required-params' },
      BookingSuccessModal: {
        doctorName: 'Dra. Elena Ortega Ruiz',
        start: slot.start,
        dependantName: 'Carla',
      },
    },
    // Somebody without a family, who isn't asked for the patient.
    { memberOf: { BookingConfirmation: 6111 } },
  ),
}
