/*
 * Keeps the products, collections and sold-out ids that carts and catalogue read, starting from
 * the samples.
 */
import { manyProducts } from './manyProducts'
import { collections, products } from './products'

/** What the storefront has to sell: `const stock = world.state(storefrontStock)`. */
export function storefrontStock() {
  // Copies the lists so that stocking up doesn't grow the samples themselves.
  const stock = { products: [...products], collections: [...collections], soldOut: new Set<number>() }
  return {
    ...stock,
    variant: (variantId: number) =>
      stock.products
        .flatMap((product) => product.variants.map((variant) => ({ product, variant })))
        .find(({ variant }) => variant.id === variantId),
    // Pushes into the same arrays that were handed out above; new arrays would not reach whoever
    // holds the stock.
    stockUp(count: number) {
      const more = manyProducts(count)
      stock.products.push(...more.products)
      stock.collections.push(...more.collections)
    },
  }
}
export type Stock = ReturnType<typeof storefrontStock>
