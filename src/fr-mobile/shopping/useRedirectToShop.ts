import { useCallback } from 'react'
import { useFrNavigation, type FrRoutes } from '../typed'

/** Opens the shop on one of its stores, whatever lies above the tabs. `storeFeature` names a place in that store. */
export function useRedirectToShop() {
  const navigation = useFrNavigation()
  return useCallback(
    (target: FrRoutes['ShopTab'] = {}) => navigation.navigate('ShopTab', target),
    [navigation],
  )
}
