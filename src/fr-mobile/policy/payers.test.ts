/*
 * Runs the rules of who pays against a fixed today of 2026-12-28, so that a leave or portability
 * from the 29th is still to come. The first table goes through getPayers, whose answer is
 * flattened to one line of words: who pays for holder, relatives and option, then the flags that
 * are on. The second asks isLeaveOpen whether a leave still waits for its mandate.
 */
import type { BilledEntity } from '@/api-sdk/fr/enums/policies'
import { getPayers, isLeaveOpen } from './payers'

const today = '2026-12-28'

/**
 * The rules read the billing of relatives from the policy's details and that of options from the
 * contract's, so the contract's own value for relatives has no effect.
 */
const billing = (relatives: BilledEntity, options: BilledEntity, isInUnpaidLeaveAndCovered = false) => ({
  contractBillingDetails: { billingOfBeneficiary: relatives, billingOfOptions: options },
  policyBillingDetails: { billingOfBeneficiary: relatives, isInUnpaidLeaveAndCovered },
})
const usual = billing('company', 'employee')

test.each([
  ['an employee', {}, usual, undefined, 'payslip payslip account shared'],
  [
    'an employee whose options the company is billed for',
    {},
    billing('company', 'company'),
    undefined,
    'payslip payslip payslip shared',
  ],
  [
    'an employee who pays for the family',
    {},
    billing('employee', 'employee'),
    undefined,
    'payslip account account shared billed',
  ],
  ['a freelancer', {}, null, undefined, 'account account account'],
  [
    'an unpaid leave with its mandate',
    {},
    billing('company', 'company', true),
    undefined,
    'account account account',
  ],
  [
    'an unpaid leave that is to come, with its mandate',
    {},
    billing('company', 'employee', true),
    '2026-12-29',
    'payslip payslip account shared',
  ],
  ['an unpaid leave without one', {}, usual, today, 'account account account awaited'],
  [
    'an unpaid leave without one, of an employee who pays for the family',
    {},
    billing('employee', 'employee'),
    today,
    'account account account billed awaited',
  ],
  ['an unpaid leave that is to come', {}, usual, '2026-12-29', 'payslip payslip account shared'],
  [
    'portability, also after such a leave',
    { aniStartOn: today },
    usual,
    '2026-11-01',
    'nobody nobody nobody',
  ],
  [
    'portability that is to come',
    { aniStartOn: '2026-12-29' },
    usual,
    undefined,
    'payslip payslip account shared',
  ],
  [
    'portability that is over',
    { aniStartOn: '2026-01-01', isEnded: true },
    usual,
    undefined,
    'nobody nobody nobody',
  ],
])('%s', (_, fields, details, leaveStart, expected) => {
  // The start in 2022 lies before today, so the payers are worked out for today and not for the
  // first day.
  const policy = { id: 1, startDate: '2022-01-01', aniStartOn: null, isEnded: false, ...fields }
  const payers = getPayers({ policy, billing: details, leaveStart }, today)
  const { holder, relatives, option, isShared, isFamilyBilled, awaitsMandate } = payers
  // The order is that of the expected text. A flag that is off, or undefined as awaitsMandate is
  // outside a leave, is dropped below.
  const words = [
    holder,
    relatives,
    option,
    isShared && 'shared',
    isFamilyBilled && 'billed',
    awaitsMandate && 'awaited',
  ]
  expect(words.filter(Boolean).join(' ')).toBe(expected)
})

// Only an uncovered leave with a known employment is open, and portability closes it from its
// first day.
test.each([
  [null, { employmentId: 957, isCovered: false }, true],
  [null, { employmentId: 957, isCovered: true }, false],
  [null, { employmentId: null, isCovered: false }, false],
  [today, { employmentId: 957, isCovered: false }, false],
])('with portability from %s, %j waits for a mandate: %s', (aniStartOn, leave, isOpen) => {
  expect(isLeaveOpen({ aniStartOn }, leave, today)).toBe(isOpen)
})
