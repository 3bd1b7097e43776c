import type { AniJustification } from '@/api-sdk/fr/insurance/portability'
import { isAgencyOffered, monthsSince, statusOfMonth } from './months'

const proofs = (statuses: string) =>
  statuses
    .split(' ')
    .filter(Boolean)
    .map((status) => ({ status }) as AniJustification)

test.each([
  ['', 0, true, 'next_month'],
  ['', 1, false, 'missing'],
  ['', 2, true, 'missing'],
  ['', 2, false, 'not_needed'],
  ['invalid', 2, false, 'invalid'],
  ['invalid unchecked', 2, true, 'unchecked'],
  ['unchecked valid invalid', 2, true, 'valid'],
  ['archived', 2, true, 'archived'],
])('proofs "%s" of %i months ago, blocked: %s, make the month "%s"', (sent, monthsAgo, isBlocked, status) => {
  expect(statusOfMonth(proofs(sent), { monthsAgo, isBlocked })).toBe(status)
})

test.each([
  ['unemployment_proof', 1, '', true],
  ['unemployment_proof', 1, 'invalid', true],
  ['unemployment_proof', 1, 'invalid unchecked', false],
  ['unemployment_proof', 1, 'valid', false],
  ['unemployment_proof', 2, '', false],
  ['last_payslip', 1, '', false],
] as const)(
  'the agency is asked for a %s of %i months ago, after "%s": %s',
  (type, monthsAgo, sent, expected) => {
    expect(isAgencyOffered(type, monthsAgo, proofs(sent))).toBe(expected)
  },
)

test('after a month with a short job, nobody is sent back to the agency for the proof that was refused', () => {
  const [refused] = proofs('invalid')
  const rejectionReason = 'unemployment_benefits_missing_days'
  expect(isAgencyOffered('unemployment_proof', 1, [{ ...refused!, rejectionReason }])).toBe(false)
})

test('months are counted by the calendar', () => {
  expect(monthsSince('2026-12-01', new Date(2027, 0, 1))).toBe(1)
  expect(monthsSince('2026-12-01', new Date(2026, 11, 31, 23, 59))).toBe(0)
})
