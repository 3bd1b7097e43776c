import { useMemo } from 'react'
import type { ShopProduct } from '@/api-sdk/storefront/records'
import { createFilter } from '@/foundation/createFilter'
import { searchTextsOf } from './searchTexts'

/** A list's texts are worked out once, by the first search in it. */
const filters = new WeakMap<readonly ShopProduct[], (query: string) => readonly ShopProduct[]>()

/** The products that match, the best first. All of them without a query. */
export function searchProducts(products: readonly ShopProduct[], query: string) {
  if (!query) return products
  const filter =
    filters.get(products) ?? createFilter({ options: products, getFuzzySearchableText: searchTextsOf })
  filters.set(products, filter)
  return filter(query)
}

interface Search {
  products: readonly ShopProduct[] | undefined
  searchQuery: string | undefined
}

export const useFilteredProducts = ({ products = NONE, searchQuery = '' }: Search) =>
  useMemo(() => searchProducts(products, searchQuery), [products, searchQuery])

const NONE: readonly ShopProduct[] = []
