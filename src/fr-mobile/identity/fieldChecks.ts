import { parseDate, readToday } from '@/foundation/dates'

const EARLIEST_BIRTH_DATE = '1910-01-01'

/** A day that exists, written "yyyy-mm-dd". */
export const validDateValue = (text?: string | null): text is string =>
  typeof text === 'string' && /^\d{4}-\d\d-\d\d$/.test(text) && !Number.isNaN(parseDate(text).getTime())

export const isBirthDate = (text?: string | null): text is string =>
  validDateValue(text) && text >= EARLIEST_BIRTH_DATE && text <= readToday()

export const isPostalCode = (text: string) => /^\d{5}$/.test(text)
