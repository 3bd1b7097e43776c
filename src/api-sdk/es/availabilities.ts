import { parseISO } from 'date-fns/parseISO'
import { query, search, url, type Id, type Shape } from '../core/endpoints'
import { QueryKeyTag } from './keys'

/** For showing and sending: on this phone both read as the clinic's clock does, wherever the phone is. */
export interface BookingAvailability {
  start: Date
  end: Date
}

type Answer = { start: string; end: string }[]

interface Period {
  /** "yyyy-mm-dd", or null for today. */
  startDate: string | null
  numDays?: number
}

const SIX_WEEKS = 42

const CLINIC_OFFSET = /\+(?!00:?00)\d\d:?\d\d$/

/**
 * A booking travels as a day and an hour without a zone, which the server takes for the clinic's. So a slot keeps the hour
 * that the server wrote, with or without an offset. A text in UTC doesn't tell the clinic's clock: the phone's stands in for
 * it.
 */
export const readSlotTime = (text: string) => parseISO(text.replace(CLINIC_OFFSET, ''))

const slotList = {
  shape: [{ start: 'string', end: 'string' }] satisfies Shape<Answer>,
  pick: (slots: Answer): BookingAvailability[] =>
    slots
      .map(({ start, end }) => ({ start: readSlotTime(start), end: readSlotTime(end) }))
      .filter(({ start, end }) => start < end)
      .sort((a, b) => a.start.getTime() - b.start.getTime()),
  // A slot of the last run may be past or taken.
  saved: false,
  own: { staleTime: 300_000, retry: false },
} as const

/** The free slots of one bookable activity, earliest first. `timeout` is in seconds. Visitors may ask. */
export const useGetDoctorsAvailabilitiesQuery = query(
  ({
    activityId,
    startDate,
    numDays = SIX_WEEKS,
    timeout,
  }: Period & { activityId?: string; timeout?: number }) => ({
    ...slotList,
    key: [QueryKeyTag.Availabilities, 'useGetDoctorsAvailabilitiesQuery', activityId, startDate, numDays],
    get: search(url<Answer>`/booking/availability/${activityId}`, {
      num_days: numDays,
      start_date: startDate,
      timeout: timeout || undefined,
    }),
  }),
)

/** The slots into which a booking can be moved. */
export const useGetBookingAvailabilitiesQuery = query(
  ({ bookingId, startDate, numDays = SIX_WEEKS }: Period & { bookingId?: Id }) => ({
    ...slotList,
    key: [QueryKeyTag.Availabilities, 'useGetBookingAvailabilitiesQuery', { bookingId }, startDate, numDays],
    get: search(url<Answer>`/booking/${bookingId}/availabilities`, {
      num_days: numDays,
      start_date: startDate,
    }),
  }),
)
