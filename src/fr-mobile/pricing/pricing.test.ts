import { DiscountOrigin } from '@/api-sdk/fr/enums/contracts'
import type { BeneficiaryEntryCost, CostAmounts } from '@/api-sdk/fr/records/costs'
import { buildBaseAndOptionsCosts } from './BaseAndOptionsCosts'
import { BeneficiarySpecFactory, findMaxChildAge } from './beneficiarySpecs'
import { findNewBeneficiaryCost } from './Cost'
import { CostFactory } from './CostFactory'
import { formatCost, formatCostParticipation } from './formatCost'
import { getPricedPeople, getStayingPeople } from './pricingDate'

const entry = (amounts: CostAmounts, fields: Partial<BeneficiaryEntryCost> = {}): BeneficiaryEntryCost => ({
  fullName: null,
  userId: null,
  enrollmentId: null,
  beneficiaryAge: 4,
  discounts: [],
  pricingRule: { price: { currency: 'EUR' }, pricingType: 'children', extraInfo: {} },
  ...amounts,
  ...fields,
})
const alone = (cents: number) => ({ totalCostInCents: cents, totalCostAfterDiscountInCents: cents })
const shared = (member: number, discounted: number, company: number, bound = '') => ({
  [`employeeCostInCents${bound}`]: member,
  [`employeeCostAfterDiscountInCents${bound}`]: discounted,
  [`companyCostInCents${bound}`]: company,
  [`companyCostAfterDiscountInCents${bound}`]: company,
  [`totalCostInCents${bound}`]: member + company,
  [`totalCostAfterDiscountInCents${bound}`]: discounted + company,
})
const cost = (amounts: CostAmounts) => CostFactory.buildCost(entry(amounts))

const option = cost(shared(1200, 1200, 0))
const bySalary = cost({
  ...shared(2000, 1800, 3000, 'Min'),
  ...shared(4000, 3600, 5000, 'Max'),
  salaryRate: 1.5,
})

test('fixed costs add up share by share', () => {
  const sum = cost(shared(3000, 2500, 3000)).sum(option)
  expect([sum.amount('member', true), sum.amount('member', false), sum.amount('total', true)]).toEqual([
    3700, 4200, 6700,
  ])
  expect(sum.hasDiscount()).toBe(true)
})

test('a fixed cost moves both bounds of a range for all who pay, whichever comes first', () => {
  const sum = cost(shared(1200, 1200, 500)).sum(bySalary)
  expect(formatCost(sum, { localeOverride: 'en-IE' })).toBe('€30 - €48')
  expect(formatCostParticipation(sum, { localeOverride: 'en-IE' })).toBe('€35 - €55')
  expect(formatCost(sum.withoutParticipation(), { localeOverride: 'en-IE' })).toBe('€65 - €103')
  expect([sum.salaryRate, sum.withoutParticipation().salaryRate]).toEqual([1.5, undefined])
})

test.each<[string, () => unknown]>([
  ['different participation types', () => option.sum(cost(alone(100)))],
  ['Invalid source', () => formatCostParticipation(cost(alone(100)))],
  ['only support fixed costs', () => findNewBeneficiaryCost([bySalary])],
  ['lacks its', () => cost({ employeeCostInCents: 100 })],
])('refuses: %s', (message, misuse) => expect(misuse).toThrow(message))

test('the newcomer is found although the server leaves out the id that they have yet to get', () => {
  const enrolled = CostFactory.buildCost(entry(alone(5400), { enrollmentId: 371 }))
  const newcomer = CostFactory.buildCost(entry(alone(2600), { enrollmentId: undefined }))
  expect(findNewBeneficiaryCost([enrolled, newcomer])).toBe(newcomer)
})

test('a family pays the local regime’s base and the options that are active for each', () => {
  const validityPeriod = { startDate: '2025-01-01', endDate: '2025-03-31' }
  const discounts = [{ validityPeriod, freeMonth: false, origin: DiscountOrigin.Other }]
  const group = (primary: BeneficiaryEntryCost, ...children: BeneficiaryEntryCost[]) => ({
    primary,
    children,
    total: {},
  })
  const costs = buildBaseAndOptionsCosts({
    base: group(entry(alone(9000), { beneficiaryPrimaryIsAlsaceMoselle: true })),
    alsaceMoselle: group(entry(alone(4000), { discounts }), entry(alone(1500)), entry(alone(1800))),
    options: [
      group(
        entry(alone(800), { isActiveOnPolicy: true }),
        entry(alone(300), { isActiveOnPolicy: true, beneficiaryAge: 9 }),
      ),
    ],
    baseAndOptionTotalCost: {},
  })
  expect(costs.totalCost.amount('member', true)).toBe(8100)
  expect(CostFactory.buildEstimatedCost(costs, 'children')?.amount('member', true)).toEqual({
    min: 1500,
    max: 1800,
  })
  const days = ['2024-12-31', '2025-01-01', '2025-03-31', '2025-04-01']
  expect(days.map((day) => costs.primaryHasDiscount(day))).toEqual([false, true, true, false])
})

test.each([
  ['simulation', ['primary 42', 'children 0', 'children 0', 'children 18']],
  ['pricing', ['primary 42', 'partner 42', 'children 0', 'children 18']],
] as const)('the people to price for a %s', (mode, people) => {
  const ageRanges = [
    { min: 0, max: 17, currentCount: 2 },
    { min: 18, max: 25, currentCount: 1 },
  ]
  const inputs = [
    { fieldType: 'primary_age', currentValue: 0 },
    { fieldType: 'partner_age', currentValue: null },
    { fieldType: 'children_age', ageRanges },
  ]
  const specs = BeneficiarySpecFactory.buildBeneficiarySpecs(mode, { bundleVersion: '1', inputs })
  expect(specs.map(({ type, age }) => `${type} ${age}`)).toEqual(people)
  expect(findMaxChildAge({ bundleVersion: '1', inputs })).toBe(25)
})

test.each([
  ['2026-07-31', ['stays', 'leaves'], ['joins']],
  ['2026-08-01', ['stays'], ['joins']],
  ['2026-09-01', ['stays', 'joins'], []],
])('on %s, an option costs for %j, and later for %j', (day, names, laterNames) => {
  jest.useFakeTimers({ now: new Date(2026, 5, 15, 12) })
  const household = [
    { name: 'stays', startDate: '2026-01-01' },
    { name: 'leaves', startDate: '2026-01-01', endDate: '2026-07-31' },
    { name: 'joins', startDate: '2026-09-01' },
  ]
  const policy = { startDate: '2026-01-01', endDate: null }
  const priced = getPricedPeople(household, policy, day)
  const later = getStayingPeople(household, policy, day).filter((person) => !priced.includes(person))
  expect([priced, later].map((people) => people.map(({ name }) => name))).toEqual([names, laterNames])
})
