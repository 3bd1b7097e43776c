import { differenceInCalendarISOWeeks } from 'date-fns/differenceInCalendarISOWeeks'
import { createDate, getNumberOfDaysBetweenDates, type DateValue } from '@/foundation/dates'

/**
 * How a next slot is told. "Next week" begins on Monday, also for who reads it on a Sunday. Nothing for one that has
 * passed, which a list from the day before may still name.
 */
export function nextAvailabilityWording(date: DateValue, today: string) {
  const days = getNumberOfDaysBetweenDates(today, date)
  if (days < 0) return undefined
  if (days === 0) return 'today'
  if (days === 1) return 'tomorrow'
  if (days < 7) return 'onDayOfWeek'
  return differenceInCalendarISOWeeks(createDate(date), createDate(today)) === 1 ? 'nextWeek' : 'inMonth'
}

export function getNextAvailabilityColor(date: DateValue, today: string) {
  const days = getNumberOfDaysBetweenDates(today, date)
  if (days < 7) return '$green700'
  return days < 14 ? '$orange700' : '$red700'
}
