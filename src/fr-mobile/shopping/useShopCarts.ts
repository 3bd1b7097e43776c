import { CommonActions, useNavigation } from '@react-navigation/native'
import { clearToast } from '@/design-system'
import type { Target } from '../links/memberLink'
import { stores, type Store } from './stores'
import { useStores } from './useStores'

/** The cart of one store alone, or the page that shows several. */
const BOTH: Target = { name: 'KivoShopCart' }

/** What the member has put aside, in every store that they may use. */
export function useShopCarts() {
  const navigation = useNavigation()
  const access = useStores()
  const carts = stores.flatMap((store) => {
    const wanted = { enabled: access.isShown(store) }
    return store.cart ? [{ store, wanted, ...store.cart.useCount(wanted) }] : []
  })
  const open = carts.filter(({ wanted }) => wanted.enabled)
  const isCartFetched = access.isEligibilityFetched && open.every(({ isFetched }) => isFetched)
  const full = open.filter(({ count }) => count > 0)
  // A store may also hold a cart while nobody can tell whether it is open to them.
  const failed = [access, ...open].filter(({ hasFailed }) => hasFailed)
  /** The only store whose cart holds something. Nobody can tell while another doesn't answer. */
  const only: Store | undefined =
    isCartFetched && !failed.length && full.length === 1 ? full[0]?.store : undefined

  return {
    /** A store with a cart is open to them. */
    hasCart: open.length > 0,
    nbProducts: full.reduce((sum, { count }) => sum + count, 0),
    fullStores: full.map(({ store }) => store),
    only,
    isCartFetched,
    hasFailed: failed.length > 0,
    refetch: () => Promise.all(failed.map(({ refetch }) => refetch())),
    /** `replace` takes the place of the page that asks. */
    redirectToCart({ replace = false } = {}) {
      const { name, params } = only?.cart?.target ?? BOTH
      // What tells of a new product would lie over the cart's own buttons.
      clearToast()
      // Not by the stack's own replace, which keeps the page below a cart that lies in a stack of its own.
      if (replace) navigation.goBack()
      navigation.dispatch(CommonActions.navigate(name, params))
    },
  }
}
