import { buildBaseAndOptionsCosts } from '../../../pricing/BaseAndOptionsCosts'
import {
  buildPriceGridPropsPricingFromBaseAndOptionsCosts,
  buildPriceGridPropsPricingFromBeneficiaryPrice,
  getPriceGridRows,
  type PriceGridPricing,
} from './priceGridPricing'

const amounts = (total: number) => ({
  employeeCostInCents: total,
  employeeCostAfterDiscountInCents: total,
  companyCostInCents: 0,
  companyCostAfterDiscountInCents: 0,
  totalCostInCents: total,
  totalCostAfterDiscountInCents: total,
})
const listed = (total: number) => ({ isFixedAmount: true, ...amounts(total) })
const rowsOf = (pricing: PriceGridPricing) =>
  getPriceGridRows(pricing).map(({ name, cost, ...ages }) => [
    name,
    cost.amount('total', true),
    ...Object.values(ages),
  ])

const prices = { primary: listed(50), partner: listed(40), children: listed(20), maxChildAge: 25 }
const adult = { adultChildren: listed(30), minAdultChildAge: 18 }

test.each([
  ['one band for all children', { ...prices, family: listed(0) }, [['children', 20, 0, 25]]],
  [
    'adult children have their own',
    { ...prices, ...adult, family: listed(0) },
    [
      ['children', 20, 0, 17],
      ['children', 30, 18, 25],
    ],
  ],
])('a price list: %s', (_, price, children) =>
  expect(rowsOf(buildPriceGridPropsPricingFromBeneficiaryPrice(price))).toEqual([
    ['primary', 50],
    ['partner', 40],
    ...children,
  ]),
)

test('a family’s one price replaces those of its members', () => {
  const pricing = buildPriceGridPropsPricingFromBeneficiaryPrice({ ...prices, family: listed(70) })
  expect(rowsOf(pricing)).toEqual([
    ['primary', 50],
    ['family', 70],
  ])
})

test.each([
  ['children', { partner: 0, children: 20, family: undefined }],
  ['family', { partner: 0, children: undefined, family: 70 }],
])('a household whose child is priced as "%s"', (pricingType, expected) => {
  const entry = (total: number, type: string) => ({
    ...amounts(total),
    fullName: null,
    userId: null,
    enrollmentId: 1,
    beneficiaryAge: 4,
    discounts: [],
    pricingRule: { price: { currency: 'EUR' }, pricingType: type, extraInfo: {} },
  })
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
