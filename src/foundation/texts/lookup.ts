import { DAY_STYLES } from '../dateNames'
import { formatDate, formatDay, formatNumericDay } from '../dates'
import { currentLanguage, currentTexts } from './i18n'

/** Placeholders' values. `count` picks "_zero", "_one" or "_other", `context` picks "_M" or "_F". */
export type TextValues = Record<string, string | number | Date | null | undefined>

/** The key without its namespace. */
export const pathOf = (key: string) => key.slice(key.indexOf(':') + 1)

// By hand: phones lack Intl.PluralRules.
function pluralEndings(count: unknown) {
  if (typeof count !== 'number') return []
  const isSingular = currentLanguage() === 'fr' ? Math.abs(count) < 2 : Math.abs(count) === 1
  return [...(count === 0 ? ['_zero'] : []), isSingular ? '_one' : '_other']
}

/** The most precise variant that exists. Keys are compared whole: a server's word may hold dots and colons. */
export function findText(key: string, { count, context }: TextValues = {}) {
  const texts = currentTexts()
  const paths = context ? [`${key}_${context}`, key] : [key]
  return paths
    .flatMap((path) => [...pluralEndings(count), ''].map((ending) => texts[path + ending]))
    .find((text) => typeof text === 'string')
}

const PLACEHOLDER = /(?:(^d|\sd)e )?\{\{\s*(\w+)\s*(?:,\s*([^{}]*?)\s*)?\}\}/gi

/** "né(e)" when the gender is unknown. */
function agree(gender: unknown, masculine: string, feminine: string) {
  if (gender === 'M') return masculine
  return gender === 'F' ? feminine : `${masculine}(${feminine.slice(masculine.length)})`
}

function write(value: TextValues[string], format: string | undefined) {
  const [, masculine, feminine] = /^mf_([^_]+)_([^_]+)$/.exec(format ?? '') ?? []
  if (masculine && feminine) return agree(value, masculine, feminine)
  const style = DAY_STYLES.find((name) => name === format)
  if (style) return formatDay(value, style)
  if (format) return formatDate(value, format)
  if (value instanceof Date) return formatNumericDay(value)
  return String(value ?? '')
}

/** As in "d’Élise", "d’Hélène" and "d’Yves", but "de Yanis". */
const isElidedBefore = (word: string) => /^(?:[aeiouhœæ]|y[^aeiou])/i.test(word.normalize('NFD'))

function writeAfterDe(d: string, word: string) {
  return currentLanguage() === 'fr' && isElidedBefore(word) ? `${d}’${word}` : `${d}e ${word}`
}

/**
 * Fills "{{name}}", "{{start, date}}" (a style of `formatDay`, or a mask of `formatDate`) and "{{gender, mf_né_née}}".
 * In one pass, so nothing in a value is ever interpreted. A French "de" before a value is elided where it must be.
 */
export const fillText = (text: string, values: TextValues = {}) =>
  text.replace(PLACEHOLDER, (_, d: string | undefined, name: string, format?: string) => {
    const value = write(values[name], format)
    return d ? writeAfterDe(d, value) : value
  })
