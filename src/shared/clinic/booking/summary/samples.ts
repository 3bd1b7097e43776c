import { sampleRoutes } from '@test/routes/samples'
import { bookingSummary } from './feature'

const slot = {
  medicalAdminId: 'ma-3',
  sessionType: 'therapy',
  availability: { startDate: '2040-01-09T09:00:00.000Z', endDate: '2040-01-09T10:00:00.000Z' },
} as const

export const samples = sampleRoutes(bookingSummary, {
  BookingSummary: slot,
  BookingConfirmationModal: { ...slot, sessionId: 's1' },
  BookingCancelSessionModal: { sessionId: 's1' },
  BookingCancelInviteModal: { sessionId: 's2' },
})
