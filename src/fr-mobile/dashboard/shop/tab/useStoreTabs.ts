import { stores, type Store } from '../../../shopping/stores'
import { useStores } from '../../../shopping/useStores'
import type { storeContents } from './storeContents'

type Catalogue = ReturnType<Store['useCatalogue']>

export interface StoreTab {
  store: Pick<Store, 'title' | 'trackedAs' | 'chat'> & { type: keyof typeof storeContents }
  catalogue: Catalogue
  isNew: boolean
}

const allOffers: StoreTab['store'] = {
  type: 'allOffers',
  title: 'kivoShop:tabs.allOffers',
  trackedAs: 'ShopAllOffers',
}

/** That of all stores together. Only when nothing at all can be shown has it failed. */
const joined = (catalogues: Catalogue[]): Catalogue => ({
  isFetched: catalogues.every(({ isFetched }) => isFetched),
  hasFailed: catalogues.every(({ hasFailed }) => hasFailed),
  isEmpty: false,
  refetch: () => Promise.all(catalogues.map(({ refetch }) => refetch())),
})

/** In the order of the list of stores. Several of them also show a little of each. */
export function useStoreTabs() {
  const access = useStores()
  const all = stores.map((store) => ({
    store,
    catalogue: store.useCatalogue({ enabled: access.isShown(store) }),
    isNew: store.useIsNew?.() ?? false,
  }))
  // Not one by one as they answer: the member would be led from store to store.
  const open = access.isEligibilityFetched ? all.filter(({ store }) => access.isShown(store)) : []
  // Unless it turns out to have nothing to sell.
  const selling = open.filter(
    ({ catalogue: { isFetched, hasFailed, isEmpty } }) => !isFetched || hasFailed || !isEmpty,
  )
  const together = {
    store: allOffers,
    catalogue: joined(selling.map(({ catalogue }) => catalogue)),
    isNew: false,
  }
  const tabs: StoreTab[] = selling.length > 1 ? [together, ...selling] : selling
  return { access, hasAccess: open.length > 0, selling, tabs }
}
