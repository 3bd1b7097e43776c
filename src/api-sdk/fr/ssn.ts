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
