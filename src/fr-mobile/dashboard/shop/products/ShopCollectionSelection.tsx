import { memo } from 'react'
import type { ShopCollection, ShopProduct } from '@/api-sdk/storefront/records'
import { HorizontalProductListing } from './HorizontalProductListing'
import { ShopProductCard } from './ShopProductCard'
import { ShopSeeAllCard } from './ShopSeeAllCard'
import { useFilteredProducts } from './useFilteredProducts'

interface Props {
  collection: ShopCollection
  maxProducts: number
  searchQuery?: string
  onSeeAll(collection: ShopCollection): void
  onShowProduct(product: ShopProduct): void
}

/** A few products of one collection. A search that finds none of them leaves the row as it was. */
export const ShopCollectionSelection = memo(function ShopCollectionSelection(props: Props) {
  const { collection, maxProducts, searchQuery, onSeeAll, onShowProduct } = props
  const found = useFilteredProducts({ products: collection.products, searchQuery })
  const seeAll = () => onSeeAll(collection)
  return (
    <HorizontalProductListing
      title={collection.title}
      tags={collection.tags}
      products={found.length ? found : collection.products}
      maxProducts={maxProducts}
      onSeeAll={seeAll}
      getProductId={({ id }) => id}
      renderProduct={(product) => <ShopProductCard product={product} onPress={onShowProduct} />}
      renderSeeAllCard={() => <ShopSeeAllCard onPress={seeAll} />}
    />
  )
})
