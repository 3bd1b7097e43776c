// A social-security number: sex (1), year (2) and month (2) of birth, département (2), town (3), rank (3), key (2).
const LAYOUT = /^[1-8]\d{4}(\d\d|2[AB])\d{8}$/

export const stripSsn = (value?: string | null) => value?.replace(/\s/g, '').toUpperCase() ?? null

/** Corsica's two départements count as 19 and 18. */
export function hasValidSsnKey(ssn: string) {
  const body = Number.parseInt(ssn.slice(0, -2).replace(/2A/i, '19').replace(/2B/i, '18'), 10)
  return /\d\d$/.test(ssn) && 97 - (body % 97) === Number(ssn.slice(-2))
}

/** Spaces and case don't matter. An empty field is valid, an absent one isn't. */
export function isValidSsn(value?: string | null) {
  const ssn = stripSsn(value)
  return ssn !== null && (ssn === '' || (LAYOUT.test(ssn) && hasValidSsnKey(ssn)))
}

/** The number holds two digits of the year: the latest year that fits is taken. A month above 12 means "unknown". */
export function getBirthInfoFromSsn(ssn?: string | null): { year?: number; month?: number } {
  const [, year, month] = /^\d(\d\d)(\d\d)/.exec(stripSsn(ssn) ?? '')?.map(Number) ?? []
  if (year === undefined) return {}
  const thisYear = new Date().getFullYear()
  return { year: thisYear - ((thisYear - year) % 100), month: month && month <= 12 ? month : undefined }
}

/** `birthDate` is "yyyy-mm-dd". A number that doesn't tell the month agrees with any date. */
export function isBirthDateMatchingSsn(ssn: string | null | undefined, birthDate: string) {
  const { year, month } = getBirthInfoFromSsn(ssn)
  if (!year || !month) return true
  return Number(birthDate.slice(2, 4)) === year % 100 && Number(birthDate.slice(5, 7)) === month
}
