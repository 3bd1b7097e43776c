import { differenceInDays } from 'date-fns/differenceInDays'
import { isSameWeek } from 'date-fns/isSameWeek'
import { createDate, getNumberOfDaysBetweenDates, type DateValue } from '@/foundation/dates'

const wholeDaysUntil = (date: DateValue) => differenceInDays(createDate(date), Date.now())

/** How a next slot is told. Weeks run from Sunday to Saturday. */
export function nextAvailabilityWording(date: DateValue) {
  const days = getNumberOfDaysBetweenDates(Date.now(), date)
  if (days === 0) return 'today'
  if (days === 1) return 'tomorrow'
  if (isSameWeek(createDate(date), Date.now())) return 'onDayOfWeek'
  return Math.abs(wholeDaysUntil(date)) < 14 ? 'nextWeek' : 'inMonth'
}

export function getNextAvailabilityColor(date: DateValue | null | undefined) {
  const days = date ? wholeDaysUntil(date) : Infinity
  if (days < 7) return '$green700'
  return days < 14 ? '$orange700' : '$red700'
}
