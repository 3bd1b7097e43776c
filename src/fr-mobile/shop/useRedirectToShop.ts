import { useCallback } from 'react'
import { useFrNavigation } from '../typed'
import type { StoreType } from './stores'

/** Opens the shop on one of its stores, whatever lies above the tabs. `storeFeature` names a place in that store. */
export function useRedirectToShop() {
  const navigation = useFrNavigation()
  return useCallback(
    (target: { storeType?: StoreType; storeFeature?: string } = {}) => navigation.navigate('ShopTab', target),
    [navigation],
  )
}
