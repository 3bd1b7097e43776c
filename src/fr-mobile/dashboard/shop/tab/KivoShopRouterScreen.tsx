import { useEffect } from 'react'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useRedirectToShop } from '../../../shopping/useRedirectToShop'
import { useStores } from '../../../shopping/useStores'
import type { FrScreen } from '../../../typed'

/** Opens the shop on a store, once it is known which there are. */
export default function KivoShopRouterScreen({ route }: FrScreen<'ShopRouter'>) {
  const { storeType, storeFeature } = route.params ?? {}
  const { isEligibilityFetched } = useStores()
  const redirectToShop = useRedirectToShop()
  useEffect(() => {
    if (isEligibilityFetched) redirectToShop({ storeType, storeFeature })
  }, [isEligibilityFetched, redirectToShop, storeType, storeFeature])
  return isEligibilityFetched ? null : <LoadingScreenContainer />
}
