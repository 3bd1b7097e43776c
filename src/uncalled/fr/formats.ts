// Always French, whatever the app's language.
import { capitalizePiece } from '@/fr-mobile/dashboard/care-finder/properNouns'
import { formatNumber } from '@/fr-mobile/identity/frenchFormat'
import { formatString } from '@/fr-mobile/identity/masks'

/**
 * The default depends on the value: 12 shows no decimals, 12.5 shows two. An undefined argument
 * also takes the default, which formatCentsAmount relies on.
 */
export const formatAmount = (value: number, decimals = Number.isInteger(value) ? 0 : 2) =>
  String(formatNumber(value, decimals))

/**
 * Rounding to whole cents comes first, so a fraction of a cent can't turn a round amount into one
 * with decimals. Null and undefined give "0".
 */
export const formatCentsAmount = (cents?: number | null, decimals?: number) =>
  formatAmount(Math.round(cents || 0) / 100, decimals)

/**
 * Room for 14 digits, in groups of 3, 3, 3 and 5.
 */
export const SIREN_FORMAT = '999 999 999 99999'

/**
 * Only the length is checked. Text of another length, such as a half-typed number, comes back
 * unchanged.
 */
export const format13DigitsSSN = (text: string) =>
  text.length === 13 ? formatString(text, 'X XX XX XXXXX XXX') : text

export const formatSSN = (text: string) =>
  text.length === 15 ? formatString(text, 'X XX XX XXXXX XXX XX') : text

export const capitalizeEachWord = (text: string | null | undefined) =>
  (text ?? '').split(' ').map(capitalizePiece).join(' ')

/**
 * True stands for several and needs its own test, since Number(true) is 1 and would give the
 * singular. 0, 1 and false give the singular.
 */
export const pluralize = (count: number | boolean, singular: string, plural: string) =>
  count === true || Number(count) > 1 ? plural : singular

interface Enumeration {
  maxWords?: number
  wordSeparator?: string
  lastSeparator?: string
  /** Follows the first `maxWords` words when there are more. */
  incompleteEnumeration?: string
  /** Stands for no words. */
  placeholder?: string
  /** Stands for more than `maxWords` words; "${count}" in it becomes their number. */
  placeholderTooMany?: string
}

/** "a, b et c" */
export function enumerateWords(words: readonly string[], options: Enumeration = {}) {
  const { maxWords = Infinity, wordSeparator = ', ', lastSeparator = 'et' } = options
  const { incompleteEnumeration = '…', placeholder = '', placeholderTooMany } = options
  // Beyond this line there is at least one word and room to show one.
  if (words.length === 0 || maxWords <= 0) return placeholder
  if (words.length > maxWords) {
    // A placeholder text replaces the words altogether, so none of them is shown. Only the first
    // "${count}" is filled in.
    if (placeholderTooMany) return placeholderTooMany.replace(/\$\{count\}/, String(words.length))
    return words.slice(0, maxWords).join(wordSeparator) + incompleteEnumeration
  }
  // With one word the list before the separator would be empty, and the result would begin with "
  // et ".
  if (words.length === 1) return words.join('')
  return `${words.slice(0, -1).join(wordSeparator)} ${lastSeparator} ${words.at(-1)}`
}
