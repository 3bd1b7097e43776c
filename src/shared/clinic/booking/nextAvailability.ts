import { isSameWeek } from 'date-fns/isSameWeek'
import { createDate, getNumberOfDaysBetweenDates, type DateValue } from '@/foundation/dates'

/** How a next slot is told. Weeks run from Sunday to Saturday. */
export function nextAvailabilityWording(date: DateValue, today: string) {
  const days = getNumberOfDaysBetweenDates(today, date)
  if (days === 0) return 'today'
  if (days === 1) return 'tomorrow'
  if (isSameWeek(createDate(date), createDate(today))) return 'onDayOfWeek'
  return Math.abs(days) < 14 ? 'nextWeek' : 'inMonth'
}

export function getNextAvailabilityColor(date: DateValue, today: string) {
  const days = getNumberOfDaysBetweenDates(today, date)
  if (days < 7) return '$green700'
  return days < 14 ? '$orange700' : '$red700'
}
