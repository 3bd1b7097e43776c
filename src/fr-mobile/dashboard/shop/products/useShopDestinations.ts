import { useCallback } from 'react'
import type { ShopCollection, ShopProduct } from '@/api-sdk/storefront/records'
import { useFrNavigation } from '../../../typed'

/** Where rows of products lead. Both stay the same functions, so that no row is drawn anew for them. */
export function useShopDestinations() {
  const navigation = useFrNavigation()
  return {
    seeAll: useCallback(
      ({ id }: ShopCollection) => navigation.navigate('ShopCollectionScreen', { collectionId: id }),
      [navigation],
    ),
    showProduct: useCallback(
      ({ id }: ShopProduct) => navigation.navigate('ShopProductScreen', { productId: id }),
      [navigation],
    ),
  }
}
