// Always French, whatever the app's language. A sum with its currency comes from foundation/money.

/** "1 234,56". What isn't a finite number comes back as it is. */
export function formatNumber<Value>(value: Value, decimals = 0): string | Value {
  if (typeof value !== 'number' || !Number.isFinite(value)) return value
  const [whole = '', fraction] = value
    .toFixed(decimals)
    .replace(/^-(?=[0.]+$)/, '')
    .split('.')
  return whole.replace(/\B(?=(\d{3})+$)/g, '\u202f') + (fraction ? `,${fraction}` : '')
}

export const formatAmount = (value: number, decimals = Number.isInteger(value) ? 0 : 2) =>
  String(formatNumber(value, decimals))

export const formatCentsAmount = (cents?: number | null, decimals?: number) =>
  formatAmount(Math.round(cents || 0) / 100, decimals)

/** Whether an amount in cents is whole euros. */
export const is100Multiple = (cents: number) => cents % 100 === 0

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
  if (words.length === 0 || maxWords <= 0) return placeholder
  if (words.length > maxWords) {
    if (placeholderTooMany) return placeholderTooMany.replace(/\$\{count\}/, String(words.length))
    return words.slice(0, maxWords).join(wordSeparator) + incompleteEnumeration
  }
  if (words.length === 1) return words.join('')
  return `${words.slice(0, -1).join(wordSeparator)} ${lastSeparator} ${words.at(-1)}`
}
