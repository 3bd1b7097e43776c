import { day } from '@local-server/http'
import { addYears, formatDate } from '@/foundation/dates'
import type { Cost } from '../../../pricing/Cost'
import type { TmpBeneficiary } from '../../../store/tmpBeneficiary'
import type { FrT } from '../../../typed'
import { exampleEmail } from './invite/examples'
import { getBeneficiaryStartDateOptions, hasMissedDays } from './person/startDates'
import { afterChildNumber, afterStartDate, findLeaving, findNewcomer, reasonOf } from './steps'

const t = ((key: string) => key) as FrT

test.each([
  // today, the policy's days, birth: the choices, the bounds
  ['2025-03-10', '2025-03-15', undefined, '03-15 04-01 05-01 06-01', '2025-03-15 2025-06-30'],
  ['2025-03-25', '2025-03-15', '2025-03-20', '03-20 04-01 05-01 06-01', '2025-03-20 2025-06-30'],
  ['2025-03-10', '2024-01-01', '2025-03-01', '04-01 05-01 06-01', '2025-03-10 2025-06-30'],
  ['2025-03-01', '2024-01-01', undefined, '03-01 04-01 05-01', '2025-03-01 2025-05-31'],
  ['2025-03-01', '2025-03-01', '2020-01-01', '03-01 04-01 05-01 06-01', '2025-03-01 2025-06-30'],
  ['2025-03-10', '2025-12-05', undefined, '12-05 01-01 02-01 03-01', '2025-12-05 2026-03-31'],
  ['2025-03-10', '2024-01-01 2025-03-31', undefined, '', '2025-03-10 2025-03-31'],
  ['2025-03-10', '2024-01-01 2025-05-31', undefined, '04-01 05-01', '2025-03-10 2025-05-31'],
])('start dates on %s for a policy of %s', (today, policy, birthDate, choices, bounds) => {
  const [firstDay, lastDay] = policy.split(' ')
  const dates = getBeneficiaryStartDateOptions({ today, firstDay, lastDay, birthDate }, t)
  expect(dates.startDateRadioOptions.slice(0, -1).map(({ value }) => value.slice(5))).toEqual(
    choices.split(' ').filter(Boolean),
  )
  expect([dates.earliestAllowedDate, dates.latestAllowedDate]).toEqual(bounds.split(' '))
})

test.each([
  ['a baby born ten days ago', day(-10), '2024-01-01', day(), true],
  ['who can still join from the birth', day(-10), day(-20), day(-10), false],
  ['who can still join from the policy’s start', day(-20), day(-10), day(-10), false],
  ['born today', day(), '2024-01-01', day(), false],
  ['an older child', day(-800), '2024-01-01', day(), false],
])('a newborn has missed days of cover: %s', (_, birthDate, firstDay, earliest, hasMissed) =>
  expect(hasMissedDays({ firstDay, birthDate }, earliest)).toBe(hasMissed),
)

const free = { isFreeAfterDiscount: () => true } as Cost
const paid = { isFreeAfterDiscount: () => false } as Cost
const signed = { contractIsDirectBilling: true, directBillingContract: { id: 1, isSigned: true } }
const extension = { childBeneficiaryEligibilityExtension: {} } as TmpBeneficiary

test.each([
  ['a payslip pays', { isBilled: false }, {}, 'AddBeneficiaryChildConfirmation'],
  ['the member pays, and has no contract yet', {}, {}, 'AddBeneficiaryDirectBillingSummary'],
  ['the member pays by a signed contract', { settings: signed }, {}, 'AddBeneficiaryChildConfirmation'],
  [
    'the mandate isn’t signed',
    { settings: signed, needsSignature: true },
    {},
    'AddBeneficiaryDirectBillingSummary',
  ],
  ['the first month is free', { cost: free }, {}, 'AddBeneficiaryChildConfirmation'],
  ['a proof is needed that a payment by card loses', {}, extension, 'AddBeneficiaryError'],
  [
    'a proof is needed, and the contract is signed already',
    { settings: signed },
    extension,
    'AddBeneficiaryChildConfirmation',
  ],
])('after the start date, when %s', (_, facts, person, next) => {
  const offer = {
    settings: { contractIsDirectBilling: true, directBillingContract: null },
    account: null,
    cost: paid,
    isBilled: true,
    needsSignature: false,
    ...facts,
  }
  expect(afterStartDate({ referentSsns: [], lang: 'fr', type: 'child', ...person }, offer)).toBe(next)
})

test('reminders of a child’s care are offered to the parents until the 18th birthday', () => {
  const bornYearsAgo = (years: number) => formatDate(addYears(new Date(), -years), 'yyyy-mm-dd')
  expect([17, 18].map((years) => afterChildNumber(bornYearsAgo(years)))).toEqual([
    'AddChildBeneficiaryProactiveCareConsent',
    'AddBeneficiaryChildStartDate',
  ])
})

test('the newcomer is the person with the same name and birthday, however the server writes the name', () => {
  const person = { firstName: 'Sam', lastName: 'Petit', birthDate: '1991-02-03' }
  const family = [
    { ...person, firstName: 'Nora' },
    { ...person, birthDate: '2020-02-03' },
  ]
  expect(findNewcomer(family, person, null)).toBeUndefined()
  const enrolled = { ...person, lastName: 'PETIT' }
  expect(findNewcomer([...family, enrolled], person, null)).toBe(enrolled)
})

test('whoever is about to leave the policy hasn’t joined it, unless the policy itself ends', () => {
  const person = { firstName: 'Zoé', lastName: 'Moreau', birthDate: '2016-03-21', endDate: '2026-12-31' }
  const found = (endDate: string | null) =>
    [findNewcomer, findLeaving].map((find) => find([person], person, { endDate }) === person)
  expect([found(null), found('2026-12-31')]).toEqual([
    [false, true],
    [true, false],
  ])
})

test('"already enrolled" is said only of an enrollment', () => {
  expect([
    reasonOf({ kivocode: 312, type: 'enrollment' }),
    reasonOf({ kivocode: 312, type: 'error' }),
    reasonOf(undefined, extension),
  ]).toEqual(['alreadyEnrolled', 'unknown', 'extended'])
})

test('the example address is made of plain words', () => {
  expect(exampleEmail('Marie-Élise', "O'Neil")).toBe('marie elise.o neil@example.com')
})
