import type { BilledEntity } from '@/api-sdk/fr/enums/policies'
import type { BeneficiaryEntryCost, SimulatedHealthCosts } from '@/api-sdk/fr/records/costs'
import { getEmployeePayers } from '../../../policy/payers'
import { getBillingSentences } from './billingSentences'
import { simulatedCostsToCostBreakdown, type CostBreakdownDetails } from './simulatedCostsToCostBreakdown'
import { getDiscounts, getTotalCost } from './totals'

const amounts = (cents: number) => ({ totalCostInCents: cents, totalCostAfterDiscountInCents: cents })

interface Person {
  ages?: [number, number]
  enrollmentId?: number
  pricingType?: string
  discounts?: BeneficiaryEntryCost['discounts']
}
const person = (cents: number, { ages, enrollmentId, pricingType = 'any', discounts = [] }: Person = {}) => ({
  ...amounts(cents),
  fullName: null,
  userId: null,
  enrollmentId: enrollmentId ?? null,
  beneficiaryAge: null,
  discounts,
  pricingRule: {
    price: { currency: 'EUR' },
    pricingType,
    extraInfo: ages ? { minAgeIncluded: ages[0], maxAgeIncluded: ages[1] } : {},
  },
})

const simulation = (fields: Partial<SimulatedHealthCosts['base']>): SimulatedHealthCosts => ({
  base: { primary: person(5000), children: [], total: amounts(0), ...fields },
  options: [],
  baseAndOptionTotalCost: amounts(9000),
})

const cents = (cost?: { amount(source: 'member', discounted: boolean): unknown }) =>
  cost?.amount('member', true)
const read = ({ beneficiariesCosts, newBeneficiaryCost }: CostBreakdownDetails) => ({
  partner: cents(beneficiariesCosts.partner),
  children: beneficiariesCosts.childrenPricing.map(
    ({ minAgeIncluded, maxAgeIncluded, cost }) =>
      `${minAgeIncluded}-${maxAgeIncluded}: ${String(cents(cost))}`,
  ),
  family: cents(beneficiariesCosts.family),
  newcomer: cents(newBeneficiaryCost),
})

test.each([
  [
    'children stand by age, the youngest first',
    'default',
    {
      children: [
        person(1800, { ages: [18, 25] }),
        person(900, { ages: [0, 17] }),
        person(700, { ages: [0, 17] }),
      ],
    },
    { children: ['0-17: 1600', '18-25: 1800'] },
  ],
  [
    'a family price is for everybody',
    'default',
    { partner: person(4000, { pricingType: 'family' }), children: [person(0), person(0)] },
    { partner: 4000, children: ['0-0: 0'], family: 9000 },
  ],
  [
    'the new partner stands apart, before a new child',
    'addBeneficiary',
    {
      partner: person(4000),
      children: [person(900), person(700, { enrollmentId: 7, pricingType: 'family' })],
    },
    { children: ['0-0: 700'], newcomer: 4000 },
  ],
  [
    'a newcomer with a family price joins those who are covered',
    'addBeneficiary',
    { partner: person(4000, { enrollmentId: 7 }), children: [person(100, { pricingType: 'family' })] },
    { partner: 4000, children: [], family: 9000, newcomer: 100 },
  ],
] as const)('%s', (_, displayMode, people, expected) => {
  const { base, option } = simulatedCostsToCostBreakdown(
    simulation({ ...people, children: [...people.children] }),
    displayMode,
  )
  expect(read(base)).toEqual({ partner: undefined, family: undefined, newcomer: undefined, ...expected })
  expect(option).toBeUndefined()
})

test('the local regime changes the base and the total, but not the price of an addition', () => {
  const primary = { ...person(5000), beneficiaryPrimaryIsAlsaceMoselle: true }
  const local = {
    ...simulation({ primary, total: amounts(5000) }),
    alsaceMoselle: { primary: person(3000), children: [], total: amounts(3000) },
    alsaceMoselleAndOptionTotalCost: amounts(3900),
  }
  expect(cents(getTotalCost(local))).toBe(3900)
  expect(cents(simulatedCostsToCostBreakdown(local, 'default').base.totalCost)).toBe(3000)
  expect(cents(simulatedCostsToCostBreakdown(local, 'addBeneficiary').base.totalCost)).toBe(5000)
})

/** The company bears half. A price that follows the salary has bounds. */
const halved = (cents: number, bounds = ['']) =>
  Object.fromEntries(
    Object.entries({ employee: cents / 2, company: cents / 2, total: cents }).flatMap(([payer, amount]) =>
      ['', 'AfterDiscount'].flatMap((moment) =>
        bounds.map((bound) => [`${payer}Cost${moment}InCents${bound}`, amount]),
      ),
    ),
  )

const billedTo = (billed: BilledEntity, isInUnpaidLeaveAndCovered: boolean) => ({
  contractBillingDetails: { billingOfBeneficiary: billed, billingOfOptions: billed },
  policyBillingDetails: { billingOfBeneficiary: billed, isInUnpaidLeaveAndCovered },
})

test('without the company, a family pays its share for each person, also beside a price by salary', () => {
  const primary = { ...person(0), ...halved(6000, ['Min', 'Max']) }
  const partner = { ...person(0, { pricingType: 'family' }), ...halved(4000) }
  const { base } = simulatedCostsToCostBreakdown(
    simulation({ primary, partner }),
    'default',
    getEmployeePayers(billedTo('company', true)),
  )
  expect(read(base)).toMatchObject({ partner: 4000, family: { min: 10000, max: 10000 } })
})

test('a discount that several people have counts once', () => {
  const validityPeriod = { startDate: '2026-01-01', endDate: null }
  const discount = { validityPeriod, freeMonth: false, origin: 'other' as const }
  const shared = person(900, { discounts: [discount] })
  const breakdown = simulatedCostsToCostBreakdown(
    simulation({ primary: shared, partner: shared, children: [shared] }),
    'default',
  )
  expect(getDiscounts(breakdown)).toEqual([discount])
})

test.each([
  ['base', 'company', true, false, ['base.billingDetails.deductedFromPayslip']],
  [
    'base',
    'employee',
    false,
    false,
    [
      'base.billingDetails.deductedFromPayslip',
      'base.billingDetails.billingOfBeneficiaries.withoutBeneficiaries',
    ],
  ],
  ['base', 'employee', true, true, ['common.billingDetails.unpaidLeaveCovered.withBeneficiaries']],
  ['option', 'employee', true, false, ['option.billingDetails.directBilling']],
  ['option', 'company', true, false, ['option.billingDetails.deductedFromPayslip']],
] as const)(
  'the %s, billed to the %s (family: %s, unpaid leave: %s)',
  (source, billed, family, leave, keys) => {
    const payers = getEmployeePayers(billedTo(billed, leave))
    const sentences = getBillingSentences({ source, withBeneficiaries: family, payers })
    expect(sentences).toEqual(keys.map((key) => `frShared:costs.memberDisplay.costBreakdown.${key}`))
  },
)
