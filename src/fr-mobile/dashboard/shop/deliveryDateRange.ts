import { addDays } from 'date-fns/addDays'
import { formatDate } from '@/foundation/dates'

interface Estimation {
  minDaysDelivery: number
  maxDaysDelivery: number
  /** Any other language than French reads the English form. */
  locale?: string
  /** The day from which both count. */
  dateRef?: Date
}

const FRENCH = {
  sameMonth: ['d', 'd\u00a0mmm'],
  sameYear: ['d\u00a0mmm', 'd\u00a0mmm'],
  otherYears: ['d\u00a0mmm yyyy', 'd\u00a0mmm yyyy'],
} as const
const ENGLISH = {
  sameMonth: ['mmm\u00a0d', 'd'],
  sameYear: ['mmm\u00a0d', 'mmm\u00a0d'],
  otherYears: ['mmm\u00a0d', 'mmm\u00a0d, yyyy'],
} as const

/** Such as "13 - 15 mars". */
export function deliveryDateRange({
  minDaysDelivery,
  maxDaysDelivery,
  locale = 'fr',
  dateRef = new Date(),
}: Estimation) {
  const start = addDays(dateRef, minDaysDelivery)
  const end = addDays(dateRef, maxDaysDelivery)
  const isSameYear = start.getFullYear() === end.getFullYear()
  const span = !isSameYear ? 'otherYears' : start.getMonth() === end.getMonth() ? 'sameMonth' : 'sameYear'
  const language = locale === 'fr' ? 'fr' : 'en'
  const [first, last] = (language === 'fr' ? FRENCH : ENGLISH)[span]
  return `${formatDate(start, first, language)} - ${formatDate(end, last, language)}`
}
