import { getNumberOfDaysBetweenDates, type DateValue } from '@/foundation/dates'

const MONTH = 30

/** For a month after a paper was sent, its refusal stays on top of the journal, as does one without a readable day. */
export const isRecent = (day: DateValue | null | undefined, today: string) =>
  !day || !(getNumberOfDaysBetweenDates(day, today) > MONTH)
