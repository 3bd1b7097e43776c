import type { Booking } from '@/api-sdk/es/bookings'
import type { DateValue } from '@/foundation/dates'
import { useLocalizeDate } from '@/shared/clinic/booking/slots/localizeSessionDate'

const HOUR = 3_600_000

function readLocaltime(text: string, timezone: number) {
  const [year = NaN, month = NaN, day, hour, minute] = text.split(/[- :]/).map(Number)
  return {
    /** For showing and sorting: on this phone it reads as the clinic's clock does, wherever the phone is. */
    local: new Date(year, month - 1, day, hour, minute),
    /** The moment itself: for a calendar, or to compare with now. */
    utc: new Date(Date.UTC(year, month - 1, day, hour, minute) - timezone * HOUR),
  }
}

export const parseBookingDates = (
  booking: Pick<Booking, 'startLocaltime' | 'endLocaltime' | 'timezone'>,
) => ({
  start: readLocaltime(booking.startLocaltime, booking.timezone),
  end: readLocaltime(booking.endLocaltime, booking.timezone),
})

/** "martes, 5 de marzo a las 10:30", as the video sessions that stand in the same list read. */
export function useFormatBookingDate() {
  const localizeSessionDate = useLocalizeDate()
  return (date: DateValue, { showTime = true } = {}) =>
    localizeSessionDate({ date, options: { showYear: false, showTime } })
}
