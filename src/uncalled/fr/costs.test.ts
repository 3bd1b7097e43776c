/*
 * Runs small households and discounts through the builders and reads the results back. The
 * household has a holder at 50, a partner at 0 and one child at 20; only the child's pricing type
 * changes, and it decides whether the 20 shows as a children's price or the grid shows one family
 * price.
 */
import { buildBaseAndOptionsCosts } from '@/fr-mobile/pricing/BaseAndOptionsCosts'
import {
  buildPriceGridPropsPricingFromBaseAndOptionsCosts,
  DiscountFactory,
  findBeneficiarySpecs,
} from './costs'

test.each([
  ['children', { partner: 0, children: 20, family: undefined }],
  ['family', { partner: 0, children: undefined, family: 70 }],
])('a household whose child is priced as "%s"', (pricingType, expected) => {
  // The company pays nothing and no discount applies, so one number serves as the employee's cost
  // and as the total.
  const entry = (total: number, type: string) => ({
    employeeCostInCents: total,
    employeeCostAfterDiscountInCents: total,
    companyCostInCents: 0,
    companyCostAfterDiscountInCents: 0,
    totalCostInCents: total,
    totalCostAfterDiscountInCents: total,
    fullName: null,
    userId: null,
    enrollmentId: 1,
    beneficiaryAge: 4,
    discounts: [],
    pricingRule: { price: { currency: 'EUR' }, pricingType: type, extraInfo: {} },
  })
  // The totals in the input are empty, so the family's 70 has to be added up from the entries: 50
  // + 0 + 20.
  const pricing = buildPriceGridPropsPricingFromBaseAndOptionsCosts(
    buildBaseAndOptionsCosts({
      base: {
        primary: entry(50, 'primary'),
        partner: entry(0, 'partner'),
        children: [entry(20, pricingType)],
        total: {},
      },
      options: [],
      baseAndOptionTotalCost: {},
    }),
  )
  expect({
    partner: pricing.partner?.amount('total', true),
    children: pricing.children?.cost.amount('total', true),
    family: pricing.family?.amount('total', true),
  }).toEqual(expected)
})

test('a discount keeps its amounts and names its days', () => {
  const validityPeriod = { startDate: '2025-01-01', endDate: '2025-03-31' }
  // Whatever isn't a date passes through unchanged, as freeMonth does here.
  expect(
    DiscountFactory.buildDiscountsFromDiscountPricingResponse([{ ...validityPeriod, freeMonth: false }]),
  ).toEqual([{ validityPeriod, freeMonth: false, origin: 'other' }])
})

test('the people of one kind are found among all', () => {
  const [holder, child] = [
    { type: 'primary', age: 42 },
    { type: 'children', age: 4 },
  ] as const
  expect(findBeneficiarySpecs([holder, child], 'children')).toEqual([child])
})
