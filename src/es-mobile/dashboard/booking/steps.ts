import { BookingError, type BookingDetails, type ReservationAnswer } from '@/api-sdk/es/bookings'
import type { DoctorSearchResult } from '@/api-sdk/es/doctorRecords'
import { createDate } from '@/foundation/dates'
import { withoutAccents } from '@/foundation/strings'
import { formatDoctorName } from '../doctors/results/presentation'
import { parseBookingDates } from './bookingDates'

/** Both are ISO texts. */
export interface ChosenSlot {
  start: string
  end: string
}

export interface Answers {
  activityId?: string
  slot?: ChosenSlot
  /** A user id. */
  patientId?: number
}

/** What is known when the booking begins. */
export type Entry = { doctorId: string } & Omit<Answers, 'patientId'>

export interface Refusal {
  result: BookingError
  /** The server's own words. */
  message?: string
}

/** Whoever is alone isn't asked who comes. */
export const afterSlot = (isAlone: boolean) => (isAlone ? 'BookingConfirmation' : 'BookingPatient')

export function firstStep({ activityId, slot }: Entry, isAlone: boolean) {
  if (!activityId) return 'BookingSpecialty'
  return slot ? afterSlot(isAlone) : 'DoctorCalendar'
}

/** Where a refusal can be put right. Nothing when that is the list of doctors, below the booking. */
export function afterRefusal(result: BookingError, entry: Entry, isAlone: boolean) {
  switch (result) {
    case BookingError.NoAvailability:
    case BookingError.SchedulingConflict:
      return entry.slot ? undefined : 'DoctorCalendar'
    case BookingError.AgeLimitViolation:
      return isAlone ? undefined : 'BookingPatient'
    default:
      return 'BookingConfirmation'
  }
}

const townOf = ({ city }: { city?: string | null }) => withoutAccents(city ?? '').toLowerCase()

/** Whether this appointment takes the hour that is being asked for, whoever it is for. */
export function isAskedFor(
  { booking, professional, clinic }: BookingDetails,
  asked: { start: string; doctor: DoctorSearchResult },
) {
  const { start } = parseBookingDates(booking)
  const name = formatDoctorName({ professionalName: professional?.name, networkName: clinic.name })
  return (
    start.local.getTime() === createDate(asked.start).getTime() &&
    name === formatDoctorName(asked.doctor) &&
    // A chain's clinics share a name. Told as booked, the visit in the other town would be cancelled for nothing.
    (Boolean(professional?.name) ||
      !clinic.city ||
      !asked.doctor.city ||
      townOf(clinic) === townOf(asked.doctor))
  )
}

const SERVER_REFUSALS = [
  BookingError.NoAvailability,
  BookingError.SchedulingConflict,
  BookingError.AgeLimitViolation,
  BookingError.MissingRequiredParams,
]

/** The hour may be taken by the very appointment that is being asked for, when the answer to an earlier try was lost. */
export const isTaken = ({ result }: Refusal) =>
  result === BookingError.NoAvailability || result === BookingError.SchedulingConflict

/** Nothing when the appointment is booked. `null` stands for a request that failed. */
export function refusalOf(answer: ReservationAnswer | null): Refusal | undefined {
  if (answer?.booking) return undefined
  const result = SERVER_REFUSALS.find((code) => code === answer?.error) ?? BookingError.GenericError
  return { result, message: answer?.message ?? undefined }
}
