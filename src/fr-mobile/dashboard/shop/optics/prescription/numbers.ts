// A number as it is typed, as it is sent, and as an optician writes it. What is sent has a point.
import { formatNumber } from '@/foundation/money'
import { currentLocale } from '@/foundation/texts'

interface Allowed {
  withDecimals?: boolean
  withNegativeSign?: boolean
}

/** What of a typed text may stand in the field: a sign in front, digits, and up to two decimals. */
export function keepNumber(text: string, { withDecimals, withNegativeSign }: Allowed) {
  const sign = withNegativeSign && /^\D*[-−–]/.test(text) ? '-' : ''
  const [, whole = '', decimals = ''] = /^(\d*)((?:[.,]\d{0,2})?)/.exec(text.replace(/[^\d.,]/g, '')) ?? []
  return sign + whole + (withDecimals ? decimals : '')
}

/** Nothing for a text that is no number yet, such as a lone sign. */
export const readNumber = (kept: string) =>
  /\d/.test(kept) ? kept.replace(/[.,]$/, '').replace(',', '.') : ''

const withTwoDecimals = (text: string) =>
  formatNumber(Number(text) + 0, currentLocale(), { minimumFractionDigits: 2, maximumFractionDigits: 2 })

/** "-1,50", "+2,00" */
export const formatSphereValue = (text: string) => (Number(text) < 0 ? '' : '+') + withTwoDecimals(text)
export const formatCylinderValue = (text: string) => `(${formatSphereValue(text)})`
export const formatCylinderAxisValue = (text: string) => `${text}°`
export const formatCurveValue = withTwoDecimals
/** Its digits stay as they were typed. */
export const formatAdditionalCorrectionValue = (text: string) =>
  `+${text.replace('.', formatNumber(0.5, currentLocale()).charAt(1))}`
