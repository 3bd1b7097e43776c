import { capitalizeFirst } from '@/design-system'
import {
  createDate,
  formatDateTimeByRecency,
  formatDay,
  getNumberOfDaysBetweenDates,
} from '@/foundation/dates'

/** "Hier à 08:05" as the second line of a row, and after a week "21 déc", like the claims beside it. */
export function recencyLine(createdAt: string) {
  const now = new Date()
  if (getNumberOfDaysBetweenDates(createdAt, now) <= 6)
    return capitalizeFirst(formatDateTimeByRecency(createdAt, true))
  const isThisYear = createDate(createdAt).getFullYear() === now.getFullYear()
  return formatDay(createdAt, isThisYear ? 'shortDay' : 'shortDate')
}
