import {
  buildPriceGridPropsPricingFromBeneficiaryPrice,
  getPriceGridRows,
  type PriceGridPricing,
} from './priceGridPricing'

const listed = (total: number) => ({
  isFixedAmount: true,
  employeeCostInCents: total,
  employeeCostAfterDiscountInCents: total,
  companyCostInCents: 0,
  companyCostAfterDiscountInCents: 0,
  totalCostInCents: total,
  totalCostAfterDiscountInCents: total,
})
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
