import type { DoctorSearchResult } from '@/api-sdk/es/doctorRecords'
import type { EsDependent } from '@/api-sdk/es/family'
import { neededContext } from '@/foundation/neededContext'
import type { Answers, Entry } from './steps'

export interface BookingFlow {
  entry: Entry
  doctor: DoctorSearchResult
  family: EsDependent[]
  isAlone: boolean
  answers: Answers
  answer(given: Answers): void
  /** Returns to the screen from which the booking began. */
  leave(): void
}

export const [BookingContext, useBookingFlow] = neededContext<BookingFlow>(
  'A step of a booking must lie in "Booking"',
)
