/*
 * Gives example params to two routes of the therapist booking feature.
 */
import { sampleRoutes } from '@test/routes/samples'
import { bookingTherapists } from './feature'

export const samples = sampleRoutes(bookingTherapists, {
  BookingEntrypoint: { sessionType: 'therapy' },
  TherapistProfile: { therapistId: 'ma-3' },
})
