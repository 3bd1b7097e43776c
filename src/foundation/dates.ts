// A day ("yyyy-mm-dd") is a day of the phone's calendar, held as its local midnight: it reads the same in every
// time zone. A date-time without a zone is the server's, in UTC.
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays'
import { lastDayOfMonth } from 'date-fns/lastDayOfMonth'
import { parseISO } from 'date-fns/parseISO'
import { startOfDay } from 'date-fns/startOfDay'
import { startOfMonth } from 'date-fns/startOfMonth'
import { DATE_NAMES, type DayStyle } from './dateNames'
import { currentLanguage } from './texts/i18n'

export { addMonths } from 'date-fns/addMonths'
export { addYears } from 'date-fns/addYears'

/** A date, a text of the server's, or milliseconds. */
export type DateValue = Date | string | number

const TIME_WITHOUT_ZONE = /[T ]\d\d:[\d:.]+$/

/** A text that can't be read gives an invalid date, which is neither before nor after any other. */
export const datetimeFromString = (text: string) => parseISO(TIME_WITHOUT_ZONE.test(text) ? `${text}Z` : text)

/** The day that the text names, whatever time follows it. */
export const parseDate = (text: string) => parseISO(text.slice(0, 10))

const toDate = (value: DateValue) => (typeof value === 'string' ? datetimeFromString(value) : new Date(value))

/** Now, when there is no value. */
export const createDate = (value?: DateValue | null) =>
  toDate(value === '' ? Date.now() : (value ?? Date.now()))

/** Today as a day, equal to what `createDate` makes of today's "yyyy-mm-dd". The member's today, not Greenwich's. */
export const utcToday = () => startOfDay(Date.now())

const timeOf = (value: DateValue | null | undefined) => toDate(value ?? 0).getTime() || 0

/** For `sort`. A missing or invalid date comes last. */
export const newestFirst = (a: DateValue | null | undefined, b: DateValue | null | undefined) =>
  timeOf(b) - timeOf(a)

export const getFirstDayOfMonth = (date: DateValue) => startOfMonth(toDate(date))
export const getLastDayOfMonth = (date: DateValue) => lastDayOfMonth(toDate(date))

/** Days of the calendar, whatever the hours and the changes of the clock. Negative when `to` comes first. */
export const getNumberOfDaysBetweenDates = (from: DateValue, to: DateValue) =>
  differenceInCalendarDays(toDate(to), toDate(from))

export const isToday = (date: DateValue) => getNumberOfDaysBetweenDates(date, Date.now()) === 0

/** In whole years. Who was born on 29 February is a year older on 1 March. */
export function getAge(birthDate: DateValue, onDate: DateValue = Date.now()) {
  const [birth, day] = [toDate(birthDate), toDate(onDate)]
  const beforeBirthday = (day.getMonth() - birth.getMonth() || day.getDate() - birth.getDate()) < 0
  return day.getFullYear() - birth.getFullYear() - Number(beforeBirthday)
}

const MASK_FIELD = /d{1,4}|m{1,4}|yy(?:yy)?|HH?|hh?|MM?|ss?|tt?|TT?|'([^']*)'/g

/**
 * Day: d, dd, ddd ("lun"), dddd ("lundi"). Month: m, mm, mmm, mmmm. Year: yy, yyyy. Time: H, HH, h, hh, M, MM, s, ss,
 * and t, tt, T, TT for "am" and "pm". Unlike in date-fns, "mm" is the month. Words go between single quotes.
 * A missing or invalid date gives the empty text.
 */
export function formatDate(value: DateValue | null | undefined, mask: string, language = currentLanguage()) {
  const date = toDate(value ?? NaN)
  if (Number.isNaN(date.getTime())) return ''

  const names = DATE_NAMES[language]
  const numbers: Record<string, number> = {
    d: date.getDate(),
    m: date.getMonth() + 1,
    y: date.getFullYear() % 100,
    H: date.getHours(),
    h: date.getHours() % 12 || 12,
    M: date.getMinutes(),
    s: date.getSeconds(),
  }
  const half = date.getHours() < 12 ? 'am' : 'pm'
  const words: Record<string, string | undefined> = {
    ddd: names.shortDays[date.getDay()],
    dddd: names.days[date.getDay()],
    mmm: names.shortMonths[date.getMonth()],
    mmmm: names.months[date.getMonth()],
    yyyy: String(date.getFullYear()).padStart(4, '0'),
    t: half.charAt(0),
    tt: half,
    T: half.charAt(0).toUpperCase(),
    TT: half.toUpperCase(),
  }
  return mask.replace(
    MASK_FIELD,
    (field, quoted?: string) =>
      quoted ?? words[field] ?? String(numbers[field.charAt(0)]).padStart(field.length, '0'),
  )
}

/** A day as members read it, in the order of their language: "1er janvier 2026", "January 1, 2026". */
export function formatDay(
  value: DateValue | null | undefined,
  style: DayStyle,
  language = currentLanguage(),
) {
  const { masks, firstDay } = DATE_NAMES[language]
  const isFirst = toDate(value ?? NaN).getDate() === 1
  return formatDate(value, isFirst ? masks[style].replace('d', `'${firstDay}'`) : masks[style], language)
}

/** "13 mars", with the year when it isn't this one. */
export const formatNearDay = (value: DateValue) =>
  formatDay(value, toDate(value).getFullYear() === new Date().getFullYear() ? 'day' : 'date')

export const formatDateTime = (text: string, mask: string) => formatDate(datetimeFromString(text), mask)

/** For what has happened: "hier, 08:05", "lundi 08:05", "le 08/03/2024"; in the long form "le 08/03/2024 à 08:05". */
export function formatDateTimeByRecency(value: DateValue, long = false, language = currentLanguage()) {
  const daysAgo = getNumberOfDaysBetweenDates(value, Date.now())
  if (Number.isNaN(daysAgo)) return ''

  const { today, yesterday, on, at } = DATE_NAMES[language]
  const write = (mask: string) => formatDate(value, mask, language)
  const time = write('HH:MM')
  // "Today" covers the future too: the phone's clock may be behind the server's.
  const recentDay = daysAgo <= 0 ? today : yesterday
  if (daysAgo <= 1) return long ? `${recentDay} ${at} ${time}` : `${recentDay},\u00a0${time}`
  if (daysAgo <= 6) return long ? `${write('dddd')} ${at} ${time}` : `${write('dddd')}\u00a0${time}`
  // English puts the month first, so "08/03" could be read both ways.
  const day = language === 'en' ? formatDay(value, 'shortDate', language) : write('dd/mm/yyyy')
  return long ? `${on} ${day} ${at} ${time}` : `${on}\u00a0${day}`
}
