/*
 * Checks the rules for a policy's status and card, the day of leaving, the offer of an individual
 * plan, the roles in a household and what holds reimbursements back in portability. The status
 * cases depend on the clock, so they run under a faked one, which is put back after each test. The
 * portability cases are handed their day instead.
 */
import {
  INDIVIDUAL_EVIN_CONFIG,
  INDIVIDUAL_FREELANCER_CONFIG,
  INDIVIDUAL_PRIVATE_CONFIG,
} from '@/api-sdk/fr/enums/contracts'
import type { AniJustification, AniStatus } from '@/api-sdk/fr/insurance/portability'
import type { Plan } from '@/api-sdk/fr/records/contract'
import { formatDate } from '@/foundation/dates'
import { getIndividualConfig } from './contractRules'
import { isBeneficiary, movesHousehold } from './enrollment'
import {
  departureFromCompanyDate,
  getPolicyStatus,
  hasAccessToTpCard,
  portabilityBlockOf,
} from './policyRules'

const dayOf = (date: Date | null) => formatDate(date, 'yyyy-mm-dd')
/**
 * Months count from zero, so 11 is December. The time is local, which keeps both minutes on 31
 * December in every time zone.
 */
const at = (...time: [hours: number, minutes: number]) =>
  jest.useFakeTimers({ now: new Date(2024, 11, 31, ...time) })

afterEach(() => jest.useRealTimers())

// On 2024-12-31, portability from that day counts and from the next doesn't yet. An end outweighs
// portability, and a cancellation outweighs both.
test.each([
  [{ id: undefined, startDate: '2020-01-01' }, 'no_policy', false],
  [
    { startDate: '2020-01-01', aniStartOn: '2024-01-01', isCancelled: true, isEnded: true },
    'no_policy',
    false,
  ],
  [{ startDate: '2020-01-01', aniStartOn: '2024-01-01', isEnded: true }, 'ended', false],
  // The answer is of the day before.
  [{ startDate: '2020-01-01', endDate: '2024-12-30', isEnded: false }, 'ended', false],
  [{ startDate: '2020-01-01', aniStartOn: '2024-12-31' }, 'active_with_ani', true],
  [{ startDate: '2025-03-01', aniStartOn: '2025-03-01' }, 'active_with_ani', true],
  [{ startDate: '2020-01-01', aniStartOn: '2025-01-01' }, 'active', true],
  [{ startDate: '2024-12-31' }, 'active', true],
  [{ startDate: '2025-01-01' }, 'will_start', true],
  [{ aniStartOn: '2024-01-01' }, undefined, false],
])('the policy %j is %s from the first minute of the day to the last', (fields, status, hasCard) => {
  // A row's fields come last, so the undefined id of the first row takes away the 1.
  const policy = { id: 1, ...fields }
  for (const time of [
    [0, 0],
    [23, 59],
  ] as [number, number][]) {
    at(...time)
    expect([getPolicyStatus(policy), hasAccessToTpCard(policy)]).toEqual([status, hasCard])
  }
})

// 2024 is a leap year, so the day before 1 March is 29 February. Without portability the end date
// itself is the answer, not the day before it.
test('a member leaves the company on the day before portability, else when the policy ends', () => {
  const policies = [{ aniStartOn: '2024-03-01', endDate: '2025-01-01' }, { endDate: '2025-01-01' }, {}]
  expect(policies.map(departureFromCompanyDate).map(dayOf)).toEqual(['2024-02-29', '2025-01-01', ''])
})

// A segment that fits no offer isn't rescued by the product: 'another' gives undefined although
// 'indiv' is a known product. toBe asks for the very same config object.
test.each([
  [{ segment: 'individual_private', product: 'indiv' }, INDIVIDUAL_PRIVATE_CONFIG],
  [{ segment: 'another', product: 'indiv' }, undefined],
  [{ segment: '', product: 'indiv' }, INDIVIDUAL_FREELANCER_CONFIG],
  [{ product: 'individual_evin_2021' }, INDIVIDUAL_EVIN_CONFIG],
  [{ product: null }, undefined],
])('the offer of the plan %j', (plan, config) => {
  expect(getIndividualConfig(plan as Partial<Plan>)).toBe(config)
})

test.each([
  ['partner', 'partner', true],
  [null, 'child', true],
  ['primary', 'partner', false],
  [null, null, false],
] as const)('now %s, lastly %s: a relative %s', (current, last, isRelative) => {
  const profile = { currentEnrollmentType: current, lastEnrollmentType: last }
  expect(isBeneficiary(profile)).toBe(isRelative)
})

test.each([
  ['primary', true, true],
  ['partner', false, true],
  ['partner', true, false],
  ['child', false, false],
] as const)('whether a %s whose cover is over (%s) moves the household: %s', (type, isEnded, moves) => {
  expect(movesHousehold({ type, isEnded })).toBe(moves)
})

const missing = 'ani_missing_justifications'

// What was sent for the last payslip, if that is asked for, then for October, November and this December.
test.each([
  [null, ['valid', 'invalid unchecked', ''], 'beingChecked'],
  [null, ['valid', '', ''], missing],
  [null, ['invalid', 'unchecked', 'unchecked'], missing],
  ['unchecked', [], 'beingChecked'],
  ['valid', ['valid', 'valid', 'invalid'], missing],
  ['', ['valid', 'unchecked', ''], missing],
  [null, [], missing],
])('after a payslip "%s" and proofs %j, reimbursements wait: %s', (payslip, months, block) => {
  // One text holds the statuses of all proofs sent for a month, parted by spaces, so 'invalid
  // unchecked' makes two. The filter drops the empty piece that split leaves when nothing was
  // sent.
  const proofs = (statuses: string) => ({
    justifications: statuses
      .split(' ')
      .filter(Boolean)
      .map((status) => ({ status }) as AniJustification),
  })
  // Indexes 0 to 2 become October to December. A null payslip means that none is asked for, which
  // differs from one that is asked for and has no proofs.
  const status = {
    blockReimbursementsReason: missing,
    lastPayslip: payslip === null ? null : proofs(payslip),
    monthlyJustifications: months.map((sent, index) => ({ month: `2024-${10 + index}-01`, ...proofs(sent) })),
  } as const
  // December isn't over on the 31st, so its lack of proofs doesn't count yet, as in the first row,
  // but a refused one does, as in the fifth.
  expect(portabilityBlockOf(status, '2024-12-31')).toBe(block)
})

test('a portability of a few days waits for its proof once that month is over', () => {
  const status: AniStatus = {
    blockReimbursementsReason: 'ani_entry',
    lastPayslip: null,
    monthlyJustifications: [{ month: '2024-12-01', justifications: [] }],
  }
  // The status is read anew at each call, so the refused proof pushed below changes the answer for
  // the same day.
  const blockOn = (day: string) => portabilityBlockOf(status, day)
  expect([blockOn('2024-12-31'), blockOn('2025-01-01')]).toEqual(['ani_entry', missing])
  // One that came early and was refused can be replaced at once.
  status.monthlyJustifications[0]!.justifications.push({ status: 'invalid' } as AniJustification)
  expect(blockOn('2024-12-31')).toBe(missing)
})
