import { formatDate } from '@/foundation/dates'
import { isSameId } from '../core/cache/keys'
import { forCurrentUser, mutation, orElse, query, url, type Id, type Shape } from '../core/endpoints'
import { isApiError } from '../core/errors'
import { sendAndCheck } from '../core/sendAndCheck'
import type { Tools } from '../core/tools'
import type { BookingAvailability } from './availabilities'
import type { DoctorGender } from './doctorRecords'
import { QueryKeyTag } from './keys'

export interface Booking {
  id: number
  /** "2027-03-05 10:30" on the clinic's clock, perhaps with seconds. */
  startLocaltime: string
  endLocaltime: string
  /** How many hours the clinic's clock is ahead of UTC. */
  timezone: number
  specialtyCode?: string | null
  /** Null when the patient is the member. */
  bookedForFirstName?: string | null
}

export interface BookingClinic {
  name?: string | null
  phone?: string | null
  /** The network that it belongs to. */
  origin?: string | null
  street?: string | null
  city?: string | null
  geoloc?: { lat: number; lng: number } | null
}

/** An appointment with a doctor or a clinic of the network. */
export interface BookingDetails {
  booking: Booking
  professional?: {
    name?: string | null
    gaGender?: DoctorGender | null
    medicalSpecialtiesCodes?: string[] | null
  } | null
  clinic: BookingClinic
}

export const bookingDetailsShape: Shape<BookingDetails> = {
  booking: { id: 'number', startLocaltime: 'string', endLocaltime: 'string', timezone: 'number' },
  'professional?': { 'name?': 'string' },
  clinic: orElse({ 'name?': 'string', 'phone?': 'string' }, {}),
}

/** Why nothing was booked. The last is the app's own, for any other reason. */
export const BookingError = {
  NoAvailability: 'no-availability',
  SchedulingConflict: 'member-conflict',
  AgeLimitViolation: 'age-limit-violation',
  MissingRequiredParams: 'missing-required-params',
  GenericError: 'generic',
} as const
export type BookingError = (typeof BookingError)[keyof typeof BookingError]

/** Whether the clinic takes this change by phone only. */
export const isRefusedChange = (failure: unknown, code: 'not-reschedulable' | 'not-cancellable') =>
  isApiError(failure) && failure.error === code

const BOOKINGS = [QueryKeyTag.UserApi, 'useGetUserBookingsQuery']

// Also after a failure: a refusal shows that the slots are old, and a write whose answer was lost may have been made.
const bookingsAndSlots = () => [BOOKINGS, [QueryKeyTag.Availabilities]]

/** The appointments to come, of the member and their family. */
export const useGetUserBookingsQuery = forCurrentUser(
  query((userId: Id) => ({
    key: [...BOOKINGS, { userId }],
    get: url<BookingDetails[]>`/users/${userId}/bookings?future_only=true&include_dependents=true`,
    shape: [bookingDetailsShape],
  })),
)

/** Has the server fetch what was booked or changed at the clinics themselves. */
export const useSyncUserBookingsMutation = mutation({
  ifLost: 'again',
  send: (_: void, { api, userId }) => api.post(url`/users/${userId}/bookings/sync`),
  refresh: () => [BOOKINGS],
})

const dateFields = ({ start, end }: BookingAvailability) => ({
  start_date: formatDate(start, 'yyyy-mm-dd'),
  start_time: formatDate(start, 'HH:MM'),
  end_date: formatDate(end, 'yyyy-mm-dd'),
  end_time: formatDate(end, 'HH:MM'),
})

interface Reservation {
  activityId: string
  slot: BookingAvailability
  /** The member's user id. */
  patientId?: number
  /** The user id of anybody else. */
  bookedFor?: number
}

/** A refusal is an answer too, with status 200. */
export interface ReservationAnswer {
  booking?: Booking | null
  error?: string | null
  message?: string | null
}

export const useMakeReservationMutation = mutation({
  ifLost: 'callerAsks',
  send: ({ activityId, slot, patientId, bookedFor }: Reservation, { api }) =>
    api.post(url<ReservationAnswer | null>`/booking/reservation`, {
      activity_id: activityId,
      ...dateFields(slot),
      ...(bookedFor ? { booked_for: bookedFor } : { patient_id: patientId }),
    }),
  refresh: bookingsAndSlots,
})

/** The appointment as the server holds it now, also once it has begun: a clinic refuses to cancel that one. */
async function lookUp(bookingId: Id, { api, userId }: Tools) {
  const listed = await api.get(
    url<BookingDetails[]>`/users/${userId}/bookings?future_only=false&include_dependents=true`,
  )
  return listed.find(({ booking }) => isSameId(booking.id, bookingId))?.booking
}

export const useUpdateBookingMutation = mutation({
  ifLost: 'settled',
  send({ bookingId, slot }: { bookingId: Id; slot: BookingAvailability }, tools) {
    const wanted = dateFields(slot)
    return sendAndCheck(
      () => tools.api.patch(url`/booking/${bookingId}`, wanted),
      async () => {
        const start = (await lookUp(bookingId, tools))?.startLocaltime
        return start?.startsWith(`${wanted.start_date} ${wanted.start_time}`) ?? false
      },
    )
  },
  refresh: bookingsAndSlots,
  waits: true,
})

export const useCancelReservationMutation = mutation({
  ifLost: 'settled',
  send: ({ bookingId, reason }: { bookingId: Id; reason: string }, tools) =>
    sendAndCheck(
      () => tools.api.post(url`/booking/${bookingId}/cancel`, { reason }),
      async () => !(await lookUp(bookingId, tools)),
    ),
  refresh: bookingsAndSlots,
})
