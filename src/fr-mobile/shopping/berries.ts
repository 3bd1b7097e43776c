import { useCallback } from 'react'
import {
  useCreatePurchaseMutation,
  useGetPointsQuery,
  useListStoresQuery,
  type GamificationStore,
} from '@/api-sdk/fr/gamification'
import { Logger } from '@/foundation/logger'

/** A euro less in the shop, as the game's stores list it: its price is the rate. */
export const SHOP_DISCOUNT_ITEM_ID = '1e59536c-2538-4e9c-8526-7f1cc885b4c1'

/** 0 when berries buy nothing in the shop. */
const rateOf = (stores: readonly GamificationStore[]) =>
  stores.flatMap(({ items }) => items).find(({ id }) => id === SHOP_DISCOUNT_ITEM_ID)?.points ?? 0

export interface ShopBerries {
  /** What the member holds now. */
  amount: number
  berriesPerEuro: number
}

/** What the member holds, and the rate. */
export const useBerriesAnswers = () =>
  [useGetPointsQuery({ onlyCollected: true }), useListStoresQuery({ select: rateOf })] as const

export const toBerries = (
  points: { count: number } | undefined,
  berriesPerEuro: number | undefined,
): ShopBerries | undefined =>
  points && berriesPerEuro ? { amount: points.count, berriesPerEuro } : undefined

/** Nothing while an answer is missing, and without a rate: the shop then sells without berries. */
export function useBerries() {
  const [points, rate] = useBerriesAnswers()
  return toBerries(points.data, rate.data)
}

/** Takes off what an order has cost in berries. It is never sent again, since they could be taken off twice. */
export function useSpendBerries() {
  const { mutate } = useCreatePurchaseMutation({
    onError: (error) => Logger.error('Could not take off the berries of an order', { error }),
  })
  return useCallback(
    (points = 0) => {
      if (points > 0) mutate({ itemId: SHOP_DISCOUNT_ITEM_ID, points })
    },
    [mutate],
  )
}
