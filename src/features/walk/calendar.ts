// Days, weeks and months follow the phone's clock. The weekly leagues run on that of Paris, wherever the walker is.
import { formatDate, formatDay, getNumberOfDaysBetweenDates } from '@/foundation/dates'
import { adjustDateToParisTimezone } from '@/foundation/parisTime'
import type { Language, Translate } from '@/foundation/texts'

export const DAY_MS = 86_400_000

const startOfDay = (daysFromToday = 0, now = new Date()) =>
  new Date(now.getFullYear(), now.getMonth(), now.getDate() + daysFromToday)
const justBefore = (date: Date) => new Date(date.getTime() - 1)

/** Not 24 hours later: the clocks may change. */
export const getEndOfDay = (date: Date) => justBefore(startOfDay(1, date))

/** 0 on Monday, 6 on Sunday. */
const dayOfWeek = (date: Date) => (date.getDay() + 6) % 7

export const getStartOfToday = () => startOfDay()
export const getEndOfToday = () => justBefore(startOfDay(1))
export const getStartOfYesterday = () => startOfDay(-1)
export const getEndOfYesterday = () => justBefore(startOfDay())
export const getStartOfWeek = () => startOfDay(-dayOfWeek(new Date()))
export const getEndOfWeek = () => justBefore(startOfDay(7 - dayOfWeek(new Date())))

const startOfMonth = (months: number) => new Date(new Date().getFullYear(), new Date().getMonth() + months, 1)
export const getStartOfMonth = () => startOfMonth(0)
export const getEndOfMonth = () => justBefore(startOfMonth(1))

export const inParis = () => adjustDateToParisTimezone(new Date())

export const getRemainingDurationToTarget = (target: Date) => Math.max(target.getTime() - Date.now(), 0)
export const getRemainingDuration = (start: Date, duration: number) =>
  getRemainingDurationToTarget(new Date(start.getTime() + duration))

/** Days of the calendar until a day. Negative once it is past. */
export const getDaysUntil = (day: string) => getNumberOfDaysBetweenDates(Date.now(), day)

/** "8 janvier", "January 8". */
export const formatMonthDay = (date: Date, language: Language) => formatDay(date, 'day', language)

/** The Monday of a league's week, counted from this one: -1 is last week. This week has no name for the server. */
export function getLeaguePastWeekDate(weeks: number) {
  if (!weeks) return undefined
  const now = inParis()
  return formatDate(startOfDay(7 * weeks - dayOfWeek(now), now), 'yyyy-mm-dd')
}

type WeekKey = 'walkingChallenge:common.currentWeek' | 'walkingChallenge:common.currentWeekFinished'

/** A past week is named by its Sunday. */
export function getLeagueWeekName(weeks: number, language: Language, t: Translate<WeekKey>, frozen: boolean) {
  if (!weeks)
    return t(frozen ? 'walkingChallenge:common.currentWeekFinished' : 'walkingChallenge:common.currentWeek')
  const now = inParis()
  return formatDay(startOfDay(7 * weeks + 6 - dayOfWeek(now), now), 'weekday', language)
}

/** From Sunday 20:00 to Monday 8:30 the results of the week are being settled. */
export function isWeekLeagueFrozen() {
  const now = inParis()
  const minutes = now.getHours() * 60 + now.getMinutes()
  return (now.getDay() === 1 && minutes < 8 * 60 + 30) || (now.getDay() === 0 && minutes >= 20 * 60)
}
