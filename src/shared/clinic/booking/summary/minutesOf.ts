import type { TherapistBookingAvailability } from '@/api-sdk/clinic/bookingRecords'

/** A session lasts as long as its slot. */
export const minutesOf = ({ startDate, endDate }: TherapistBookingAvailability) =>
  Math.round((Date.parse(endDate) - Date.parse(startDate)) / 60_000)
