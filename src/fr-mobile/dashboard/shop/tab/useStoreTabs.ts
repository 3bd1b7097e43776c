import { stores, type Store } from '../../../shop/stores'
import { useStores } from '../../../shop/useStores'

type Catalogue = ReturnType<Store['useCatalogue']>

/** A store that the member may use, unless it turns out to have nothing to sell. */
export interface StoreTab {
  store: Store
  catalogue: Catalogue
  isNew: boolean
}

/** In the order of the list of stores. */
export function useStoreTabs() {
  const access = useStores()
  const all = stores.map((store) => ({
    store,
    catalogue: store.useCatalogue({ enabled: access.isShown(store) }),
    isNew: store.useIsNew?.() ?? false,
  }))
  // Not one by one as they answer: the member would be led from store to store.
  const open = access.isEligibilityFetched ? all.filter(({ store }) => access.isShown(store)) : []
  const tabs: StoreTab[] = open.filter(
    ({ catalogue: { isFetched, hasFailed, isEmpty } }) => !isFetched || hasFailed || !isEmpty,
  )
  return { access, hasAccess: open.length > 0, tabs }
}
