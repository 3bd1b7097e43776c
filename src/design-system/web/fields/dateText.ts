import type { Language } from '@/foundation/texts'
import * as dayFirst from '../../fields/dateText'

export const DATE_LENGTH = 10
const DIGITS = 8

export const placeholders = { fr: 'jj/mm/aaaa', en: 'yyyy/mm/dd', nl: 'dd/mm/jjjj', es: 'dd/mm/aaaa' }

interface Part {
  length: number
  highestFirstDigit: number
}
const day: Part = { length: 2, highestFirstDigit: 3 }
const month: Part = { length: 2, highestFirstDigit: 1 }
const year: Part = { length: 4, highestFirstDigit: 9 }

const isYearFirst = (language: Language) => language === 'en'

/** From day first to the language's order, or back. */
const reorder = (text: string, language: Language) =>
  isYearFirst(language) ? text.split('/').reverse().join('/') : text

function layOut(digits: string, [part, ...others]: Part[]): string {
  const padded = part && Number(digits[0]) > part.highestFirstDigit ? `0${digits}` : digits
  if (!part || !others.length || padded.length < part.length) return padded
  return `${padded.slice(0, part.length)}/${layOut(padded.slice(part.length), others)}`
}

/** Slashes and leading zeros, for what is typed or pasted at the end. */
export function completeDate(typed: string, language: Language) {
  // In "1/12/2024" the first digit stands alone: without its zero it would join the next ones.
  const digits = typed
    .replace(/\b\d(?=[/. -])/g, '0$&')
    .replace(/\D/g, '')
    .slice(0, DIGITS)
  const parts = isYearFirst(language) ? [year, month, day] : [day, month, year]
  return formatIsoToLocal(typed, language) || layOut(digits, parts)
}

/** For any other edit, which adds nothing. */
export const cleanDate = (typed: string) => typed.replace(/[^\d/]/g, '')

export const formatIsoToLocal = (iso: string | null | undefined, language: Language) =>
  reorder(dayFirst.formatIsoToLocal(iso) ?? '', language)

export const formatLocalToIso = (text: string, language: Language) =>
  dayFirst.formatLocalToIso(reorder(text, language))

export function errorMessageFromDate(text: string, language: Language) {
  const problem = dayFirst.errorMessageFromDate(reorder(text, language))
  return problem === 'INVALID_DATE' && text.length < DATE_LENGTH ? 'INCOMPLETE_DATE' : problem
}

/** A complete text as another language writes it, also when there is no such day. */
export const translateDate = (text: string, from: Language, to: Language) =>
  text.length === DATE_LENGTH ? reorder(reorder(text, from), to) : text
