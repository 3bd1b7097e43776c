import { getNumberOfDaysBetweenDates } from '@/foundation/dates'

const DAYS_TO_DECLARE = 10

/** A stay can still be declared some days after it has begun. */
export const isTooLongAgo = (plannedDate: string, today: string) =>
  getNumberOfDaysBetweenDates(plannedDate, today) > DAYS_TO_DECLARE
