import { millisecondsInDay, millisecondsInMinute } from 'date-fns/constants'
import { DATE_NAMES } from '@/foundation/dateNames'
import {
  createDate,
  formatDate,
  getNumberOfDaysBetweenDates,
  isToday,
  type DateValue,
} from '@/foundation/dates'
import type { Language } from '@/foundation/texts'
import { localizeDate } from './localizeDate'

const JUST_NOW = 5 * millisecondsInMinute

const RELATIVE_WORDS = {
  fr: { now: "à l'instant", daysAgo: (days: number) => `il y a ${days} jours`, on: 'le ' },
  en: { now: 'just now', daysAgo: (days: number) => `${days} days ago`, on: '' },
  nl: { now: 'zojuist', daysAgo: (days: number) => `${days} dagen geleden`, on: 'op ' },
  es: { now: 'ahora mismo', daysAgo: (days: number) => `hace ${days} días`, on: 'el ' },
}

/** "lun., 4 janv." */
export const formatDefaultDate = (date: DateValue, language: Language) =>
  localizeDate(date, 'E, d MMM', language)

/** The header of a group of messages: "hier à 09:00", "lundi à 09:00", then the whole date. */
export function formatForDateTime(date: DateValue, language: Language) {
  const { today, yesterday, at } = DATE_NAMES[language]
  const write = (pattern: string) => localizeDate(date, pattern, language)
  const daysBack = getNumberOfDaysBetweenDates(date, Date.now())
  // "Today" covers the future too: the phone's clock may be behind the server's.
  if (daysBack <= 0) return `${today} ${at} ${write('p')}`
  if (daysBack === 1) return `${yesterday} ${at} ${write('p')}`
  if (daysBack <= 6) return `${write('eeee')} ${at} ${write('p')}`
  return write('PPPp')
}

/** For a list of conversations: "à l'instant", "hier", "il y a 3 jours", "le 04/01/2026". */
export function prettyRelativeDate(date: DateValue, language: Language) {
  const elapsed = Date.now() - createDate(date).getTime()
  if (Number.isNaN(elapsed)) return ''

  const { now, daysAgo, on } = RELATIVE_WORDS[language]
  if (elapsed < JUST_NOW) return now
  if (elapsed < 2 * millisecondsInDay) return DATE_NAMES[language][isToday(date) ? 'today' : 'yesterday']
  if (elapsed <= 28 * millisecondsInDay) return daysAgo(Math.round(elapsed / millisecondsInDay))
  return on + formatDate(date, 'dd/mm/yyyy')
}
