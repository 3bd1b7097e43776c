import {
  useCreatePurchaseMutation,
  useGetPointsQuery,
  useListStoresQuery,
  type GamificationStore,
} from '@/api-sdk/fr/gamification'
import { Logger } from '@/foundation/logger'

/** A euro less in the shop, as the game's stores list it: its price is the rate. */
export const SHOP_DISCOUNT_ITEM_ID = '1e59536c-2538-4e9c-8526-7f1cc885b4c1'

const rateOf = (stores: readonly GamificationStore[]) =>
  stores.flatMap(({ items }) => items).find(({ id }) => id === SHOP_DISCOUNT_ITEM_ID)?.points

export interface ShopBerries {
  /** What the member holds now. */
  amount: number
  berriesPerEuro: number
}

/** Nothing while an answer is missing, and without a rate: the shop then sells without berries. */
export function useBerries(): ShopBerries | undefined {
  const amount = useGetPointsQuery({ onlyCollected: true }).data?.count
  const berriesPerEuro = useListStoresQuery({ select: rateOf }).data
  return amount === undefined || !berriesPerEuro ? undefined : { amount, berriesPerEuro }
}

/** What an order has cost in berries. It is never sent again, since they could be taken off twice. */
export function useSpendBerries() {
  const purchase = useCreatePurchaseMutation({
    onError: (error) => Logger.error('Could not take off the berries of an order', { error }),
  })
  return (points: number) => {
    if (points > 0) purchase.mutate({ itemId: SHOP_DISCOUNT_ITEM_ID, points })
  }
}
