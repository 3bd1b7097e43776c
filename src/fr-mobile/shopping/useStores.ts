import { stores, type Store, type StoreType } from './stores'

/** The stores that the member may use. `only` asks about one of them. */
export function useStores(only?: StoreType) {
  const isAsked = ({ type }: Store) => !only || type === only
  // The list never changes while the app runs, so the hooks of its stores always run in the same order.
  const access = stores.map((store) => ({ store, ...store.useAccess({ enabled: isAsked(store) }) }))
  const asked = access.filter(({ store }) => isAsked(store))
  const failed = asked.filter(({ hasFailed }) => hasFailed)
  return {
    /** A failed answer counts as a no. */
    isEligibilityFetched: asked.every(({ isFetched }) => isFetched),
    hasFailed: failed.length > 0,
    refetch: () => Promise.all(failed.map(({ refetch }) => refetch())),
    isShown: ({ type }: { type: StoreType }) =>
      access.some(({ store, isAllowed }) => store.type === type && isAllowed),
  }
}

/** For whatever leads to a store: nothing may lead a member to one that they can't use, or that isn't there. */
export const useCanOpenStore = (type: StoreType) => useStores(type).isShown({ type })
