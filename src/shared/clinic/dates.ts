import { DATE_NAMES } from '@/foundation/dateNames'
import {
  createDate,
  datetimeFromString,
  formatDateTimeByRecency,
  formatDayTime,
  formatNumericDay,
  getNumberOfDaysBetweenDates,
  type DateValue,
} from '@/foundation/dates'
import { currentLanguage } from '@/foundation/texts'

/** The server writes one moment in several ways, also without a zone. */
export const isSameTime = (one: string, other: string) =>
  datetimeFromString(one).getTime() === datetimeFromString(other).getTime()

const JUST_NOW = 5 * 60_000

const RELATIVE_WORDS = {
  fr: { now: 'à l’instant', daysAgo: (days: number) => `il y a ${days} jours`, on: 'le ' },
  en: { now: 'just now', daysAgo: (days: number) => `${days} days ago`, on: '' },
  nl: { now: 'zojuist', daysAgo: (days: number) => `${days} dagen geleden`, on: 'op ' },
  es: { now: 'ahora mismo', daysAgo: (days: number) => `hace ${days} días`, on: 'el ' },
}

/** The header of a group of messages: "hier à 09:00", "lundi à 09:00", then the whole date. */
export const formatForDateTime = (date: DateValue, now: DateValue, language = currentLanguage()) =>
  getNumberOfDaysBetweenDates(date, now) <= 6
    ? formatDateTimeByRecency(date, true, language, now)
    : formatDayTime(date, 'date', language)

/** For a list of conversations: "à l’instant", "hier", "il y a 3 jours", "le 04/01/2026". */
export function prettyRelativeDate(date: DateValue, now: number, language = currentLanguage()) {
  const days = getNumberOfDaysBetweenDates(date, now)
  if (Number.isNaN(days)) return ''

  const { now: justNow, daysAgo, on } = RELATIVE_WORDS[language]
  if (now - createDate(date).getTime() < JUST_NOW) return justNow
  if (days <= 1) return DATE_NAMES[language][days === 1 ? 'yesterday' : 'today']
  return days <= 28 ? daysAgo(days) : on + formatNumericDay(date, language)
}
