/*
 * Checks how an age finds its price band, and what an option costs a household with and without
 * family pricing.
 */
import type { PriceRule } from '@/api-sdk/fr/records/contract'
import { getOptionPrices, getPriceRule } from './optionPrices'

/**
 * Just the ages are filled in, as the choice of a band reads nothing else.
 */
const band = (minAge: number, maxAge: number) => ({ minAge, maxAge }) as PriceRule
const [young, middle, old] = [band(18, 25), band(26, 50), band(55, 70)]

// The middle band is listed first, so it is the answer without an age, and 0 counts as none. 52
// lies in the gap between 50 and 55 and falls to the youngest band, 80 is above the last band and
// takes the oldest.
test.each([
  [undefined, middle],
  [0, middle],
  [26, middle],
  [16, young],
  [52, young],
  [60, old],
  [80, old],
])('the age %p takes its own band, else the oldest or the youngest', (age, expected) => {
  expect(getPriceRule([middle, old, young], age)).toBe(expected)
  expect(getPriceRule([old], age)).toBe(old)
})

const prices = {
  primaryPrice: 3000,
  partnerPrice: 2500,
  childPrice: 1500,
  familyPrice: null,
  nthChildrenFree: 3,
}
const household = (['primary', 'partner', 'child', 'child', 'child'] as const).map((type) => ({ type }))

test('an option is priced for the household and for usual families', () => {
  // Two of the three children pay: 3000 + 2500 + 2 × 1500 = 8500.
  expect(getOptionPrices(household, prices, false)).toMatchObject({
    totalAmount: 8500,
    couplePrice: 5500,
    familyPrice: 7000,
    decimalDigits: 0,
  })
  expect(getOptionPrices(household.slice(0, 1), { ...prices, nthChildrenFree: 0 }, false)?.totalAmount).toBe(
    3000,
  )
  expect(getOptionPrices(household, { ...prices, familyPrice: 3950 }, true)).toMatchObject({
    totalAmount: 6950,
    couplePrice: 6950,
    familyPackPrice: 3950,
    decimalDigits: 2,
  })
  expect(getOptionPrices(household, undefined, false)).toBeUndefined()
})
