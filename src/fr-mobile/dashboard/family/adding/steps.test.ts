import { DiscountOrigin } from '@/api-sdk/fr/enums/contracts'
import { Cost } from '../../../pricing/Cost'
import type { FrT } from '../../../typed'
import { findLaterPrice } from './confirm/laterPrice'
import { exampleEmail } from './invite/examples'
import { getBeneficiaryStartDateOptions } from './person/startDates'
import { afterStartDate, contractToSign, findNewcomer, reasonOf } from './steps'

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
  [{ ...billed({ id: 1, isSigned: true }), needsSignature: true }, 'AddBeneficiaryDirectBillingSummary'],
])('after the start date, %j leads to %s', (facts, next) => {
  const paid = { isFree: false, isCoveredOnUnpaidLeave: false, needsSignature: false }
  expect(afterStartDate('child', { ...billed(null), ...paid, ...facts })).toBe(next)
})

test.each([
  [true, false, 1],
  [true, true, undefined],
  [false, false, undefined],
])(
  'billed %s and on a covered leave %s, the contract to sign is %s',
  (contractIsDirectBilling, isOnLeave, id) => {
    const settings = { contractIsDirectBilling, directBillingContract: { id: 1, isSigned: false } }
    expect(contractToSign(settings, isOnLeave)?.id).toBe(id)
  },
)

test('the newcomer is the person with the same name and birthday, however the server writes the name', () => {
  const person = { firstName: 'Sam', lastName: 'Petit', birthDate: '1991-02-03' }
  const family = [
    { ...person, firstName: 'Nora' },
    { ...person, birthDate: '2020-02-03' },
  ]
  expect(findNewcomer(family, person)).toBeUndefined()
  const enrolled = { ...person, lastName: 'PETIT' }
  expect(findNewcomer([...family, enrolled], person)).toBe(enrolled)
})

test('a discount that ends names the later price and its last day', () => {
  const share = (before: number, after: number) => ({
    beforeDiscount: { min: before, max: before },
    afterDiscount: { min: after, max: after },
  })
  const discount = (startDate: string, endDate: string | null) => ({
    origin: DiscountOrigin.Other,
    freeMonth: false,
    validityPeriod: { startDate, endDate },
  })
  const cost = new Cost({
    shares: { member: share(5400, 3900), total: share(5400, 3900) },
    discounts: [discount('2025-01-01', '2025-12-31'), discount('2026-12-01', '2027-01-31')],
  })
  expect(findLaterPrice(cost, '2026-12-27')).toEqual({ price: '€54', lastDay: '2027-01-31' })
  expect(findLaterPrice(cost, '2027-02-01')).toBeUndefined()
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
