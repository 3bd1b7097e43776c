import type { FrT } from '../../../typed'
import { exampleEmail } from './invite/examples'
import { getBeneficiaryStartDateOptions } from './person/startDates'
import { afterStartDate, findNewcomer, reasonOf } from './steps'

const t = ((key: string) => key) as FrT

test.each([
  // today, the policy's start, birth: the choices, the bounds
  ['2025-03-10', '2025-03-15', undefined, '03-15 04-01 05-01 06-01', '2025-03-15 2025-06-30'],
  ['2025-03-25', '2025-03-15', '2025-03-20', '03-20 04-01 05-01 06-01', '2025-03-20 2025-06-30'],
  ['2025-03-10', '2024-01-01', '2025-03-01', '04-01 05-01 06-01', '2025-03-10 2025-06-30'],
  ['2025-03-01', '2024-01-01', undefined, '03-01 04-01 05-01', '2025-03-01 2025-05-31'],
  ['2025-03-01', '2025-03-01', '2020-01-01', '03-01 04-01 05-01 06-01', '2025-03-01 2025-06-30'],
  ['2025-03-10', '2025-12-05', undefined, '12-05 01-01 02-01 03-01', '2025-12-05 2026-03-31'],
])('start dates on %s for a policy from %s', (today, coverageStart, birthDate, choices, bounds) => {
  const dates = getBeneficiaryStartDateOptions({ today, coverageStart, birthDate }, t)
  expect(dates.startDateRadioOptions.slice(0, -1).map(({ value }) => value.slice(5))).toEqual(
    choices.split(' '),
  )
  expect([dates.earliestAllowedDate, dates.latestAllowedDate]).toEqual(bounds.split(' '))
})

const billed = (directBillingContract: { id: number; isSigned: boolean } | null) => ({
  settings: { contractIsDirectBilling: true, directBillingContract },
})

test.each([
  [{}, 'AddBeneficiaryDirectBillingSummary'],
  [billed({ id: 1, isSigned: false }), 'AddBeneficiaryDirectBillingSummary'],
  [billed({ id: 1, isSigned: true }), 'AddBeneficiaryChildConfirmation'],
  [{ isFree: true }, 'AddBeneficiaryChildConfirmation'],
  [{ isCoveredOnUnpaidLeave: true }, 'AddBeneficiaryChildConfirmation'],
])('after the start date, %j leads to %s', (facts, next) => {
  expect(
    afterStartDate('child', { ...billed(null), isFree: false, isCoveredOnUnpaidLeave: false, ...facts }),
  ).toBe(next)
})

test('somebody added earlier today is not taken for the person who was just paid for', () => {
  const now = new Date().toISOString()
  const family = [
    { id: 1, createdAt: '2021-01-01T10:00:00' },
    { id: 2, createdAt: now },
  ]
  const progress = { familyBeforePayment: [1, 2] }
  expect(findNewcomer(family, progress)).toBeUndefined()
  expect(findNewcomer([...family, { id: 3, createdAt: now }], progress)?.id).toBe(3)
})

test('"already enrolled" is said only of an enrollment', () => {
  expect([
    reasonOf({ kivocode: 312, type: 'enrollment' }),
    reasonOf({ kivocode: 312, type: 'error' }),
  ]).toEqual(['alreadyEnrolled', 'unknown'])
})

test('the example address is made of plain words', () => {
  expect(exampleEmail('Marie-Élise', "O'Neil")).toBe('marie elise.o neil@example.com')
})
