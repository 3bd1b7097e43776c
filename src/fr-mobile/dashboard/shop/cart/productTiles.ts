/** A row has this many places. When there are more products, its last place tells how many aren't drawn. */
export function productTiles<Product>(products: readonly Product[], capacity: number) {
  if (products.length <= capacity) return { shown: products, nbMore: 0 }
  const shown = products.slice(0, capacity - 1)
  return { shown, nbMore: products.length - shown.length }
}
