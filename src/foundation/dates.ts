// A day ("yyyy-mm-dd") is a day of the phone's calendar, held as its local midnight: it reads the same in every
// time zone. A date-time without a zone is the server's, in UTC.
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays'
import { lastDayOfMonth } from 'date-fns/lastDayOfMonth'
import { parseISO } from 'date-fns/parseISO'
import { startOfMonth } from 'date-fns/startOfMonth'
import { DATE_NAMES, type DayStyle } from './dateNames'
import { currentLanguage, type Language } from './texts/i18n'

export { addMonths } from 'date-fns/addMonths'
export { addYears } from 'date-fns/addYears'

/** A date, a text of the server's, or milliseconds. */
export type DateValue = Date | string | number

const TIME_WITHOUT_ZONE = /[T ]\d\d:[\d:.]+$/

/** A text that can't be read gives an invalid date, which is neither before nor after any other. */
export const datetimeFromString = (text: string) => parseISO(TIME_WITHOUT_ZONE.test(text) ? `${text}Z` : text)

/** The day that the text names, whatever time follows it. */
export const parseDate = (text: string) => parseISO(text.slice(0, 10))

export const createDate = (value: DateValue) =>
  typeof value === 'string' ? datetimeFromString(value) : new Date(value)

/** Today as "yyyy-mm-dd", by the phone's calendar. What draws takes `useToday` instead, which keeps up with the clock. */
export const readToday = () => formatDate(Date.now(), 'yyyy-mm-dd')

/** Whether a day of the calendar has come. One that can't be read counts as past. */
export const hasStarted = (day: string, today: string) => !(parseDate(day) > parseDate(today))

/** The last day still belongs to the period. */
export const hasEnded = (lastDay: string, today: string) => parseDate(lastDay) < parseDate(today)

const timeOf = (value: DateValue | null | undefined) => createDate(value ?? 0).getTime() || 0

/** For `sort`. A missing or invalid date comes last. */
export const newestFirst = (a: DateValue | null | undefined, b: DateValue | null | undefined) =>
  timeOf(b) - timeOf(a)

export const getFirstDayOfMonth = (date: DateValue) => startOfMonth(createDate(date))
export const getLastDayOfMonth = (date: DateValue) => lastDayOfMonth(createDate(date))

/** Days of the calendar, whatever the hours and the changes of the clock. Negative when `to` comes first. */
export const getNumberOfDaysBetweenDates = (from: DateValue, to: DateValue) =>
  differenceInCalendarDays(createDate(to), createDate(from))

/** In whole years. Who was born on 29 February is a year older on 1 March. */
export function getAge(birthDate: DateValue, onDate: DateValue = Date.now()) {
  const [birth, day] = [createDate(birthDate), createDate(onDate)]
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
  const date = createDate(value ?? NaN)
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
  const isFirst = createDate(value ?? NaN).getDate() === 1
  const mask = isFirst ? masks[style].replace(/\bd\b/, `'${firstDay}'`) : masks[style]
  return formatDate(value, mask, language)
}

/** "08/03/2024". In English, which puts the month first, that could be read both ways: "Mar 8, 2024". */
export const formatNumericDay = (value: DateValue | null | undefined, language = currentLanguage()) =>
  language === 'en' ? formatDay(value, 'shortDate', language) : formatDate(value, 'dd/mm/yyyy', language)

/** "13 mars", with the year when it isn't this one. */
export const formatNearDay = (value: DateValue) =>
  formatDay(value, createDate(value).getFullYear() === new Date().getFullYear() ? 'day' : 'date')

/** "à 09:05", "a la 01:05" */
function formatAtTime(value: DateValue, language: Language) {
  const { at, atOne = at } = DATE_NAMES[language]
  return `${createDate(value).getHours() === 1 ? atOne : at} ${formatDate(value, 'HH:MM', language)}`
}

/** "jeudi 8 janvier à 09:05", or in another style of `formatDay`. */
export function formatDayTime(value: DateValue, style: DayStyle = 'weekday', language = currentLanguage()) {
  const day = formatDay(value, style, language)
  return day && `${day} ${formatAtTime(value, language)}`
}

/** For what has happened: "hier, 08:05", "lundi 08:05", "le 08/03/2024"; in the long form "le 08/03/2024 à 08:05". */
export function formatDateTimeByRecency(
  value: DateValue,
  long = false,
  language = currentLanguage(),
  now: DateValue = Date.now(),
) {
  const daysAgo = getNumberOfDaysBetweenDates(value, now)
  if (Number.isNaN(daysAgo)) return ''

  const { today, yesterday, on } = DATE_NAMES[language]
  const write = (mask: string) => formatDate(value, mask, language)
  const time = write('HH:MM')
  const atTime = formatAtTime(value, language)
  // "Today" covers the future too: the phone's clock may be behind the server's.
  const recentDay = daysAgo <= 0 ? today : yesterday
  if (daysAgo <= 1) return long ? `${recentDay} ${atTime}` : `${recentDay},\u00a0${time}`
  if (daysAgo <= 6) return long ? `${write('dddd')} ${atTime}` : `${write('dddd')}\u00a0${time}`
  const day = formatNumericDay(value, language)
  return long ? `${on} ${day} ${atTime}` : `${on}\u00a0${day}`
}
