import { runInThisContext } from 'node:vm'
import { formatDate } from '@/foundation/dates'
import { readSlotTime } from './availabilities'

// Jest's `process` is a copy: only the real one moves the time zone.
const { env } = runInThisContext('process') as NodeJS.Process
const zoneBefore = env.TZ ?? Intl.DateTimeFormat().resolvedOptions().timeZone
afterEach(() => void (env.TZ = zoneBefore))

test.each([
  ['2027-01-05T09:00:00+01:00', 'UTC'],
  ['2027-01-05T09:00:00+01:00', 'Atlantic/Canary'],
  ['2027-01-05T09:00:00+01:00', 'Pacific/Honolulu'],
  ['2027-01-05T09:00:00', 'Pacific/Honolulu'],
  ['2027-01-05 09:00', 'Europe/Madrid'],
  ['2027-01-05T09:00:00+00:00', 'Atlantic/Canary'],
  ['2027-01-05T08:00:00+00:00', 'Europe/Madrid'],
  ['2027-01-05T08:00:00Z', 'Europe/Madrid'],
])('the slot %s reads as nine o’clock on a phone in %s', (text, zone) => {
  env.TZ = zone
  expect(formatDate(readSlotTime(text), 'yyyy-mm-dd HH:MM', 'es')).toBe('2027-01-05 09:00')
})
