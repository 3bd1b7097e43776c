import { CommonActions, StackActions, useNavigation } from '@react-navigation/native'
import type { Target } from '../links/memberLink'
import { stores, type Store } from './stores'
import { useStores } from './useStores'

/** The cart of one store alone, or the page that shows several. */
const BOTH: Target = { name: 'KivoShopCart' }

/** What the member has put aside, in every store that they may use. */
export function useShopCarts() {
  const navigation = useNavigation()
  const { isShown } = useStores()
  const carts = stores.flatMap((store) => {
    const wanted = { enabled: isShown(store) }
    return store.cart ? [{ store, wanted, ...store.cart.useCount(wanted) }] : []
  })
  const full = carts.filter(({ wanted, count }) => wanted.enabled && count > 0)
  /** The only store whose cart holds something. */
  const only: Store | undefined = full.length === 1 ? full[0]?.store : undefined

  return {
    nbProducts: full.reduce((sum, { count }) => sum + count, 0),
    fullStores: full.map(({ store }) => store),
    only,
    isCartFetched: carts.every(({ wanted, isFetched }) => !wanted.enabled || isFetched),
    /** `replace` takes the place of the page that asks. */
    redirectToCart({ replace = false } = {}) {
      const { name, params } = only?.cart?.target ?? BOTH
      navigation.dispatch(replace ? StackActions.replace(name, params) : CommonActions.navigate(name, params))
    },
  }
}
