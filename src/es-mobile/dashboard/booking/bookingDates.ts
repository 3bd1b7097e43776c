import type { Booking } from '@/api-sdk/es/bookings'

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
