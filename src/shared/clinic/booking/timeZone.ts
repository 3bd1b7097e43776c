import { createDate, formatDayTime, type DateValue } from '@/foundation/dates'

/** "Europe/Paris" */
export const deviceTimeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone

/** France, Belgium and mainland Spain share it. */
const clockAtHome = new Intl.DateTimeFormat('en-GB', {
  timeZone: 'Europe/Paris',
  year: 'numeric',
  month: '2-digit',
  day: '2-digit',
  hour: '2-digit',
  minute: '2-digit',
  hourCycle: 'h23',
})

/**
 * "jeudi 8 janvier à 17:00" by the clocks at home, and nothing where the phone reads the same. Whoever books on a journey
 * may be back by then, and would come at the hour that they read abroad.
 */
export function dayTimeAtHome(time: DateValue) {
  const date = createDate(time)
  const [day, month = NaN, year = NaN, hour, minute] = clockAtHome.format(date).split(/\D+/).map(Number)
  const atHome = formatDayTime(new Date(year, month - 1, day, hour, minute))
  return atHome === formatDayTime(date) ? undefined : atHome
}
