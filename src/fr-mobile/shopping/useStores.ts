import { stores, type Store, type StoreType } from './stores'

/** The stores that the member may use. `only` asks about one of them. */
export function useStores(only?: StoreType) {
  const isAsked = ({ type }: Store) => !only || type === only
  // The list never changes while the app runs, so the hooks of its stores always run in the same order.
  const access = stores.map((store) => store.useAccess({ enabled: isAsked(store) }))
  return {
    /** A failed answer counts as a no. */
    isEligibilityFetched: stores.every((store, index) => !isAsked(store) || access[index]?.isFetched),
    hasFailed: access.some(({ hasFailed }) => hasFailed),
    refetch: () => Promise.all(access.filter(({ hasFailed }) => hasFailed).map(({ refetch }) => refetch())),
    isShown: ({ type }: { type: StoreType }) =>
      stores.some((store, index) => store.type === type && access[index]?.isAllowed === true),
  }
}

/** For whatever leads to a store: nothing may lead a member to one that they can't use, or that isn't there. */
export const useCanOpenStore = (type: StoreType) => useStores(type).isShown({ type })
