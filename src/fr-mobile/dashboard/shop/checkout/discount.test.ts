import type { ShopCart } from '@/api-sdk/storefront/nodes'
import { cartSums } from '../../../shopping/cartSums'
import { berriesOn, choicesFor, codeFor } from './discount'

const euros = (amount: number) => ({ amount: String(amount), currencyCode: 'EUR' })

const cartOf = (price: number, code?: string, quantity = 1): ShopCart => ({
  id: 'cart',
  lines: {
    nodes: [
      {
        id: 'line',
        quantity,
        merchandise: { id: '1', title: '', price: euros(price), product: { id: '1', title: '' } },
      },
    ],
  },
  cost: { subtotalAmount: euros(price), totalAmount: euros(price) },
  discountCodes: code ? [{ code, applicable: true }] : [],
})

const discounts = Array.from({ length: 100 }, (_, index) => ({
  amount: (index + 1) / 10,
  code: `B-${index + 1}`,
}))
const offerOf = (amount: number, berriesPerEuro = 100) => ({ berries: { amount, berriesPerEuro }, discounts })

test.each([
  ['a tenth of the order, raised to the next euro', 45.9, offerOf(1234), 10, 500],
  ['exactly a tenth', 40, offerOf(1234), 10, 400],
  // 70 × 0.1 is a little more than 7.
  ['exactly a tenth, whatever fractions do', 70, offerOf(1234), 10, 700],
  ['what the member holds, in whole steps', 66.4, offerOf(647), 10, 640],
  ['too few for anything', 66.4, offerOf(7), undefined, undefined],
  ['a rate at which steps cost odd numbers', 50, offerOf(1234, 105), 11, 525],
  ['a rate too low for any step', 50, offerOf(1234, 9), undefined, undefined],
  ['no code beyond 2 €', 45.9, { ...offerOf(1234), discounts: discounts.slice(0, 20) }, 10, 200],
])('the choices reach up to %s', (_, price, offer, least, most) => {
  const choices = choicesFor(cartOf(price), offer)
  expect([choices[0], choices.at(-1)]).toEqual([least, most])
  // Each costs what the cart later says that it has cost.
  for (const choice of choices) {
    const code = codeFor(cartOf(price), offer, choice)
    expect(berriesOn(cartOf(price, code), offer)).toBe(choice)
  }
})

test.each([
  ['none unless the member asks', cartOf(40), offerOf(640), undefined],
  ['the one that is there', cartOf(40, 'B-40'), offerOf(640), 'B-40'],
  ['a lower one on a smaller cart', cartOf(29.3, 'B-40'), offerOf(640), 'B-30'],
  ['a lower one after berries were spent elsewhere', cartOf(40, 'B-40'), offerOf(95), 'B-9'],
  ['none without berries', cartOf(40, 'B-40'), offerOf(5), undefined],
  [
    'none when the shop sells without berries',
    cartOf(40, 'B-40'),
    { berries: undefined, discounts },
    undefined,
  ],
  [
    'none in place of one that takes nothing off',
    { ...cartOf(40), discountCodes: [{ code: 'B-40', applicable: false }] },
    offerOf(640),
    undefined,
  ],
  ['none in place of a code that nobody knows', cartOf(40, 'WINTER'), offerOf(640), undefined],
])('the discount that belongs on a cart: %s', (_, cart, offer, code) => {
  expect(codeFor(cart, offer)).toBe(code)
})

test('an order of exactly 40 € is delivered free, also where fractions fall just short of it', () => {
  const cart = {
    ...cartOf(15.2, undefined, 3),
    discountAllocations: [{ discountedAmount: { amount: '5.6' } }],
  }
  expect(cartSums(cart, { fee: 4.9, freeFrom: 40 }).delivery).toBe(0)
  expect(cartSums(cart, { fee: 4.9, freeFrom: 40.01 }).delivery).toBe(490)
})
