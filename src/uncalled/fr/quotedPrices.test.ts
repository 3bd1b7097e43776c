/*
 * Checks quotes for companies and freelancers against made-up price bands. The rules hold cents,
 * the pack's price comes out in euros, and the other amounts are in cents or formatted for
 * display.
 */
import type { PriceRule } from '@/api-sdk/fr/records/contract'
import {
  buildFamilyPackPrice,
  computeFreelancerPrices,
  computePrices,
  displayFreelancerPrices,
} from './quotedPrices'

/**
 * The primary price follows from the lowest age, so a result shows which band was used: 5500 can
 * only come from the one that starts at 55.
 */
const band = (minAge: number, maxAge: number, fields: Partial<PriceRule> = {}): PriceRule => ({
  id: minAge,
  minAge,
  maxAge,
  primaryPrice: minAge * 100,
  primaryPriceSurco: null,
  partnerPrice: 4000,
  partnerPriceSurco: null,
  childPrice: 1655,
  childPriceSurco: null,
  ...fields,
})
const [young, middle, old] = [band(18, 25), band(26, 50), band(55, 70)]

test('a family’s pack has one price, in euros', () => {
  const pack = band(18, 99, { familyPrice: 6550, familyPriceSurco: 250 })
  expect(buildFamilyPackPrice([pack], 30)).toEqual({ total: 65.5, surco: 2.5 })
  expect(buildFamilyPackPrice([young!], 30)).toEqual({ total: 0, surco: 0 })
})

// Half of 5000 is 2500, and ten employees make 25,000 for the company. The partner isn't covered
// and so pays 4000 in full. The supplementary part, 1000 cents or 10 euros, gives 340 at 34 % and
// 130 at 13 %.
test('a quote shares the prices of those whom the company covers', () => {
  const rules = [band(50, 99, { primaryPriceSurco: 1000 })]
  const quote = { numberOfEmployees: 10, participation: 50, willCoverChildren: true }
  expect(computePrices(quote, rules, [band(9, 99)])).toMatchObject({
    primaryPriceCompany: 2500,
    primaryPriceEmployee: 2500,
    partnerPriceCompany: 0,
    partnerPriceEmployee: 4000,
    childPriceTotal: 1655,
    childPriceCompany: 827.5,
    allPrimariesPricePaidByCompany: 25_000,
    primarySurcoPricePaidByCompany: 340,
    primarySurcoPricePaidByEmployee: 130,
    optionPrimaryPrice: 900,
  })
  // Without a supplementary part the taxes are null, not 0.
  expect(computePrices(quote, [young])).toMatchObject({ primarySurcoPricePaidByCompany: null })
})

// With the third child free, two of four pay. Null frees nobody, 0 frees them all, and a missing
// number counts as one child.
test.each([
  [{ numberOfChildren: 4 }, 3, 2],
  [{}, 3, 1],
  [{ numberOfChildren: 4 }, null, 4],
  [{ numberOfChildren: 4 }, 0, 0],
])(
  'a freelancer with %j pays for the children before the free rank %p',
  (children, nthChildrenFree, paying) => {
    const plan = { priceRules: [young, middle, old], nthChildrenFree }
    const prices = computeFreelancerPrices(
      { userAge: 30, partnerAge: 60, includeChildren: true, ...children },
      plan,
    )
    expect(prices).toMatchObject({
      partner: 5500,
      childrenTotal: paying * 1655,
      total: 2600 + 5500 + paying * 1655,
    })
  },
)

// The first child is already free, so the children come to 0, which is hidden just like the absent
// partner.
test('a price of nothing isn’t shown', () => {
  const plan = { priceRules: [middle], nthChildrenFree: 1 }
  expect(displayFreelancerPrices({ userAge: 30, includeChildren: true }, plan)).toMatchObject({
    primary: '€26',
    partner: false,
    childrenTotal: false,
  })
})
