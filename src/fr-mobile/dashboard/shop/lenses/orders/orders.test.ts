import type { ContactLensCartLine } from '@/api-sdk/fr/contactLensCart'
import type { ContactLensProduct } from '@/api-sdk/fr/contactLenses'
import { deliveryDays } from './deliveryDays'
import { reorder } from './reorder'

const lens: ContactLensProduct = {
  id: 1,
  type: 'contact_lens_daily',
  title: 'Azur',
  price: 2490,
  image: { smallUri: '' },
  maxQuantityToOrder: 4,
  deliveryTimeInDays: 10,
  corrections: { power: [-1.75, 0], radius: [8.6] },
}
const solution: ContactLensProduct = {
  ...lens,
  id: 2,
  type: 'solution',
  title: 'Claire',
  sku: 'CLAIRE',
  deliveryTimeInDays: null,
  corrections: null,
}
const line = (product: ContactLensProduct, rest: Partial<ContactLensCartLine>): ContactLensCartLine => ({
  id: 9,
  type: 'left_eye',
  product,
  quantity: 1,
  unitPrice: product.price,
  ...rest,
})
const left = line(lens, { quantity: 6, variation: { sku: 'L', power: -1.75, radius: 8.6 } })
const right = line(lens, { type: 'right_eye', variation: { sku: 'R', power: 0, radius: 8.6 } })
const bottle = line(solution, { type: 'solution' })

const empty = { items: [] }

test('what is still sold can be ordered again, in the amounts of today', () => {
  expect(reorder([left, right, bottle], [lens, solution], empty)).toEqual({
    items: [
      { sku: 'L', type: 'left_eye', quantity: 4 },
      { sku: 'R', type: 'right_eye', quantity: 1 },
      { sku: 'CLAIRE', type: 'solution', quantity: 1 },
    ],
    missing: [],
  })
  // The maker has dropped the left eye's correction, and the solution is gone.
  expect(reorder([left, right, bottle], [{ ...lens, corrections: { power: [0, 1] } }], empty)).toEqual({
    items: [{ sku: 'R', type: 'right_eye', quantity: 1 }],
    missing: [left, bottle],
  })
  expect(reorder([left, right], [], empty).missing).toEqual([left, right])
})

test('what lies in the cart from an earlier press isn’t added once more', () => {
  const cart = { items: [{ ...left, quantity: 1 }, right] }
  expect(reorder([left, right, bottle], [lens, solution], cart).items).toEqual([
    { sku: 'L', type: 'left_eye', quantity: 3 },
    { sku: 'CLAIRE', type: 'solution', quantity: 1 },
  ])
})

test('an order takes as long as its slowest product', () => {
  const quick = line({ ...lens, deliveryTimeInDays: 3 }, {})
  expect([[], [bottle], [quick, left, bottle]].map(deliveryDays)).toEqual([6, 6, 10])
})
