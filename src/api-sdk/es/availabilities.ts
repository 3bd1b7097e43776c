import { datetimeFromString } from '@/foundation/dates'
import { query, search, url, type Id, type Shape } from '../core/endpoints'
import { QueryKeyTag } from './keys'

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

const slotList = {
  shape: [{ start: 'string', end: 'string' }] satisfies Shape<Answer>,
  pick: (slots: Answer): BookingAvailability[] =>
    slots
      .map(({ start, end }) => ({ start: datetimeFromString(start), end: datetimeFromString(end) }))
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
