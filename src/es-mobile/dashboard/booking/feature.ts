import type { Feature } from '@/shared/common-mobile/app/feature'
import type { Entry, Refusal } from './steps'

interface Routes {
  Booking: Entry
  BookingSpecialty: undefined
  DoctorCalendar: undefined
  BookingPatient: undefined
  BookingConfirmation: undefined
  BookingResultView: Refusal
  /** It carries what it says, so that it needn't wait for the list of appointments. */
  BookingSuccessModal: { doctorName: string; start: string; dependantName?: string }
}

export const booking: Feature<Routes, keyof typeof import('./texts/es.json')> = {
  routes: {
    Booking: {
      load: () => import('./BookingNavigator'),
      when: 'always',
      // A way to one of its steps names no doctor, and leads to the booking that is open.
      getId: ({ doctorId, activityId, slot }) => doctorId && [doctorId, activityId, slot?.start].join(' '),
    },
    BookingSpecialty: { load: () => import('./BookingSpecialtyScreen'), in: 'Booking' },
    DoctorCalendar: { load: () => import('./DoctorCalendarScreen'), in: 'Booking' },
    BookingPatient: { load: () => import('./BookingPatientScreen'), in: 'Booking' },
    BookingConfirmation: { load: () => import('./BookingConfirmationScreen'), in: 'Booking' },
    BookingResultView: { load: () => import('./BookingResultScreen'), in: 'Booking' },
    BookingSuccessModal: { load: () => import('./BookingSuccessScreen'), as: 'sheet' },
  },
  texts: {
    es: () => import('./texts/es.json'),
    en: () => import('./texts/en.json'),
  },
}
