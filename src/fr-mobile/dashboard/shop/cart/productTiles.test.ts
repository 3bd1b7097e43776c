import { productTiles } from './productTiles'

test.each([
  [5, 5, 5, 0],
  [6, 5, 4, 2],
  [5, 4, 3, 2],
  [0, 5, 0, 0],
])('of %i products, a row of %i draws %i and names %i more', (count, capacity, drawn, nbMore) => {
  const products = Array.from({ length: count }, (_, index) => index)
  expect(productTiles(products, capacity)).toEqual({ shown: products.slice(0, drawn), nbMore })
})
