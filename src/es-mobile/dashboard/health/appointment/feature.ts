import type { Id } from '@/api-sdk/core'
import type { Feature } from '@/shared/common-mobile/app/feature'

const getId = ({ bookingId }: { bookingId: Id }) => String(bookingId)

interface Routes {
  UserBooking: { bookingId: Id }
  BookingScheduling: { bookingId: Id }
  /** `start` is an ISO text. */
  BookingRescheduledSuccessModal: { doctorName: string; start: string }
}

export const appointment: Feature<Routes, keyof typeof import('./texts/es.json')> = {
  routes: {
    UserBooking: { load: () => import('./UserBookingScreen'), getId },
    BookingScheduling: { load: () => import('./BookingSchedulingScreen'), getId },
    BookingRescheduledSuccessModal: { load: () => import('./BookingRescheduledScreen'), as: 'sheet' },
  },
  texts: {
    es: () => import('./texts/es.json'),
    en: () => import('./texts/en.json'),
  },
}
