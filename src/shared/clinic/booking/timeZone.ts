import { createDate, formatDayTime, type DateValue } from '@/foundation/dates'
import { adjustDateToParisTimezone } from '@/foundation/parisTime'

/** "Europe/Paris" */
export const deviceTimeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone

/**
 * "jeudi 8 janvier à 17:00" by the clocks at home, and nothing where the phone reads the same. Whoever books on a journey
 * may be back by then, and would come at the hour that they read abroad.
 */
export function dayTimeAtHome(time: DateValue) {
  const date = createDate(time)
  // France, Belgium and mainland Spain share this clock.
  const atHome = formatDayTime(adjustDateToParisTimezone(date))
  return atHome === formatDayTime(date) ? undefined : atHome
}
