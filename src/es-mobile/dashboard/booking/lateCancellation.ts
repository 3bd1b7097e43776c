import type { Booking } from '@/api-sdk/es/bookings'
import type { EsT } from '../../typed'
import { PSYCHOLOGY } from '../doctors/specialties/specialties'
import { parseBookingDates } from './bookingDates'

const NOTICE_HOURS = 48

export const isLateCancellation = (booking: Booking, now: number) =>
  booking.specialtyCode === PSYCHOLOGY &&
  Math.abs(parseBookingDates(booking).start.utc.getTime() - now) < NOTICE_HOURS * 3_600_000

/** For who books or has an appointment. Only psychologists ask for notice. */
export const noticeToCancel = (specialtyCode: string | null | undefined, t: EsT) =>
  specialtyCode === PSYCHOLOGY ? t('app:booking.noticeToCancel', { hours: NOTICE_HOURS }) : undefined
