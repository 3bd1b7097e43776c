import { currentLanguage, currentLocale, type Language } from './texts'

type Amount = number | null | undefined
/** Without a number, a whole amount has no decimals and any other has two. */
type DecimalDigits = number | null

export interface MoneyOptions {
  /** The app's own when absent. `language` or `country` replaces only that half of it. */
  locale?: string
  language?: string
  country?: string
  /** An ISO 4217 code. The euro when absent. */
  currency?: string
}

/** Making a formatter is slow on phones, and a list asks for the same one in every row. */
const formatters = new Map<string, Intl.NumberFormat>()

export function formatNumber(value: number, wanted: string, options: Intl.NumberFormatOptions = {}) {
  // Outside its own countries, Intl gives English sums a point but all other English numbers a comma.
  const locale = wanted.startsWith('en') && options.style !== 'currency' ? 'en' : wanted
  const key = locale + JSON.stringify(options)
  const formatter = formatters.get(key) ?? new Intl.NumberFormat(locale, options)
  formatters.set(key, formatter)
  // Systems differ on which no-break space French gets, and the narrow one is hardly seen.
  return formatter.format(value).replace(/\u202f/g, '\u00a0')
}

/** Halves go away from zero, as on a bill, although 1.005 × 100 falls just short of one. Never gives "-0". */
function round(value: number, digits: number) {
  const scaled = Number((Math.abs(value) * 10 ** digits).toPrecision(15))
  return (Math.sign(value) * Math.round(scaled)) / 10 ** digits + 0
}

function localeOf({ locale, language, country }: MoneyOptions) {
  const [appLanguage, appCountry] = currentLocale().split('-')
  return locale ?? [language ?? appLanguage, country ?? appCountry].filter(Boolean).join('-')
}

/** The amount is in euros, not in cents. A missing one reads as zero. */
export function formatAmountWithCurrency(
  amount: Amount,
  decimalDigits?: DecimalDigits,
  options: MoneyOptions = {},
) {
  const value = round(amount ?? 0, decimalDigits ?? 2)
  const digits = decimalDigits ?? (Number.isInteger(value) ? 0 : 2)
  return formatNumber(value, localeOf(options), {
    style: 'currency',
    currency: options.currency?.toUpperCase() ?? 'EUR',
    minimumFractionDigits: digits,
    maximumFractionDigits: digits,
  })
}

export const formatCentsAmountWithCurrency = (
  cents: Amount,
  decimalDigits?: DecimalDigits,
  options?: MoneyOptions,
) => formatAmountWithCurrency((cents ?? 0) / 100, decimalDigits, options)

/** The cents of a typed amount such as "15", "15,5" or "1 500.50". Null for anything else. */
export function readCents(typed: string) {
  const amount = typed.replace(/\s/g, '').replace(',', '.')
  return /^\d+(\.\d{0,2})?$/.test(amount) ? Math.round(Number(amount) * 100) : null
}

type Money = MoneyOptions & { value: Amount; inCents?: boolean; decimalDigits?: DecimalDigits }

export const currencyFormat = ({ value, inCents, decimalDigits, ...options }: Money) =>
  (inCents ? formatCentsAmountWithCurrency : formatAmountWithCurrency)(value, decimalDigits, options)

/** The rate is a fraction: 0.7 gives "70 %". Without a number of decimals it has those it needs, two at most. */
export const formatPercentage = (rate: number, decimalDigits?: DecimalDigits, locale = currentLocale()) =>
  formatNumber(round(rate, (decimalDigits ?? 2) + 2), locale, {
    style: 'percent',
    minimumFractionDigits: decimalDigits ?? 0,
    maximumFractionDigits: decimalDigits ?? 2,
  })

/** "850 m", "1,5 km" */
export function formatDistance(metres: number | null | undefined, locale = currentLocale()) {
  if (metres === undefined || metres === null) return ''
  const isShort = Math.round(metres) < 1000
  const value = isShort ? Math.round(metres) : round(metres / 1000, 1)
  return `${formatNumber(value, locale)}\u00a0${isShort ? 'm' : 'km'}`
}

// Phones have no Intl.PluralRules.
const ORDINAL_ENDING: Record<Language, (rank: number) => string> = {
  fr: (rank) => (rank === 1 ? 'er' : 'e'),
  en: (rank) => (Math.floor(rank / 10) % 10 !== 1 && ['th', 'st', 'nd', 'rd'][rank % 10]) || 'th',
  nl: () => 'e',
  es: () => '.º',
}

export const formatOrdinal = (rank: number, language = currentLanguage()) =>
  rank + ORDINAL_ENDING[language](rank)
