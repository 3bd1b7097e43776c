import { datetimeFromString, hasStarted } from '@/foundation/dates'

/**
 * Since when the member's consent is too old. Who never consented has nothing to renew, and terms to come count from
 * their day on. `minDate` is a flag's metadata, so it may be anything.
 */
export function renewalDue(givenAt: string | null | undefined, minDate: unknown, today: string) {
  if (!givenAt || typeof minDate !== 'string') return undefined
  const isOlder = datetimeFromString(givenAt) < datetimeFromString(minDate)
  return isOlder && hasStarted(minDate, today) ? minDate : undefined
}
