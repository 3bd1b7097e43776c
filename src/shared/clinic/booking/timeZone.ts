import { createDate, formatDayTime, type DateValue } from '@/foundation/dates'
import { adjustDateToOffset, adjustDateToParisTimezone } from '@/foundation/parisTime'

/** "Europe/Paris" */
export const deviceTimeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone

/**
 * "jeudi 8 janvier à 17:00" by the clocks at home, and nothing where the phone reads the same. Whoever books on a journey
 * may be back by then, and would come at the hour that they read abroad. `homeOffset` is for who lives overseas.
 */
export function dayTimeAtHome(time: DateValue, homeOffset?: number) {
  const date = createDate(time)
  // France, Belgium and mainland Spain share Paris's clock.
  const there =
    homeOffset === undefined ? adjustDateToParisTimezone(date) : adjustDateToOffset(date, homeOffset)
  const atHome = formatDayTime(there)
  return atHome === formatDayTime(date) ? undefined : atHome
}
