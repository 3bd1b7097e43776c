import { useListStoresQuery, type GamificationStore } from '@/api-sdk/fr/gamification'

/** By their codes on the server. */
export type StoreCode = 'avatars' | 'charities' | 'vouchers'

const itemsOf = (stores: readonly GamificationStore[], code: StoreCode) =>
  stores.find((store) => store.code === code)?.items ?? []

/** What one store offers. */
export const useStoreItems = (code: StoreCode) =>
  useListStoresQuery({ select: (stores) => itemsOf(stores, code) })

/** An item that berries are given for at once. Vouchers aren't among them yet. */
export function findExchange(stores: readonly GamificationStore[], itemId: string) {
  for (const store of ['avatars', 'charities'] as const) {
    const item = itemsOf(stores, store).find(({ id }) => id === itemId)
    if (item) return { store, item }
  }
  return undefined
}
