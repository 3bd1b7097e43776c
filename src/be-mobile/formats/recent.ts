import { getNumberOfDaysBetweenDates, type DateValue } from '@/foundation/dates'

const MONTH = 30

/**
 * For a month after something was sent, a refusal stays on top of the journal, and whoever waits has nothing to do. Without a
 * readable day nothing is said to be late.
 */
export const isRecent = (day: DateValue | null | undefined, today: string) =>
  !day || !(getNumberOfDaysBetweenDates(day, today) > MONTH)
