import { formatDate, parseDate } from '@/foundation/dates'

const insert = (text: string, at: number, part: string) => text.slice(0, at) + part + text.slice(at)

/** Slashes and zeros are added only when the last character is the one just typed, at `caret`. */
export function cleanAndAutocompleteDate(text: string, caret: number) {
  if (caret !== text.length - 1) return text.replace(/[^\d/]/g, '')

  let date = text.replace(/\b[1-9]\//g, '0$&').replace(/\D/g, '')
  if (Number(date[0]) > 3) date = `0${date}`
  if (date.length >= 2) date = insert(date, 2, '/')
  if (Number(date[3]) > 1) date = insert(date, 3, '0')
  if (date.length >= 5) date = insert(date, 5, '/')
  return date.slice(0, 10)
}

/** A whole date as people write it: "3.5.2024", "03052024", "2024-05-03". */
function readPastedDate(text: string) {
  const pasted = text.trim()
  const [, day, month, year] =
    /^(\d\d?)\D(\d\d?)\D(\d{4})$/.exec(pasted) ?? /^(\d\d)(\d\d)(\d{4})$/.exec(pasted) ?? []
  if (day && month) return `${day.padStart(2, '0')}/${month.padStart(2, '0')}/${year}`
  return formatIsoToLocal(pasted)
}

/** What an edit makes of the field. The caret is told from the two texts: its events come in no fixed order. */
export function editDateText(before: string, after: string) {
  const isOneCharacterLessOrMore = (short: string, long: string) =>
    [...long].some((_, at) => long.slice(0, at) + long.slice(at + 1) === short)
  const isOneKey = isOneCharacterLessOrMore(before, after) || isOneCharacterLessOrMore(after, before)
  const pasted = isOneKey ? undefined : readPastedDate(after)
  if (pasted) return pasted

  const isAppended = after.length > before.length && after.startsWith(before)
  const startsAfresh = after.length === 1 && !isOneKey
  return cleanAndAutocompleteDate(after, isAppended || startsAfresh ? after.length - 1 : after.length)
}

export function formatIsoToLocal(iso: string | null | undefined) {
  if (!iso || !/^\d{4}-\d\d-\d\d$/.test(iso)) return undefined
  return formatDate(parseDate(iso), 'dd/mm/yyyy') || undefined
}

export function formatLocalToIso(text: string | null | undefined) {
  const [, day, month, year] = /^(\d\d)\/(\d\d)\/(\d{4})$/.exec(text ?? '') ?? []
  const iso = `${year}-${month}-${day}`
  return Number(year) >= 100 && formatIsoToLocal(iso) ? iso : undefined
}

export function errorMessageFromDate(text: string) {
  if (!text) return undefined
  if (text.length < 8) return 'INCOMPLETE_DATE'
  const day = parseInt(text.slice(0, 2), 10)
  const month = parseInt(text.split('/')[1]?.slice(0, 2) ?? '', 10)
  if (day === 0 || day > 31) return 'INVALID_DAY'
  if (month === 0 || month > 12) return 'INVALID_MONTH'
  return formatLocalToIso(text) ? undefined : 'INVALID_DATE'
}
