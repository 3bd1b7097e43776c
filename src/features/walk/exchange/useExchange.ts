import { SessionEndedError } from '@/api-sdk/core'
import {
  useCreatePurchaseMutation,
  useGetPointsQuery,
  useListPurchasesQuery,
  type StoreItem,
} from '@/api-sdk/fr/gamification'
import { logger } from '../logger'

/** "unknown": the connection is gone, and nobody can say whether the berries are. */
export type ExchangeOutcome = 'bought' | 'failed' | 'unknown'

/**
 * Gives berries for an item, once. The answer to a purchase can be lost, so the server's own list is read before and,
 * after a failure, behind it.
 */
export function useExchange() {
  const purchases = useListPurchasesQuery()
  const points = useGetPointsQuery({ onlyCollected: true })
  const { mutateAsync: purchase } = useCreatePurchaseMutation()

  async function countOf({ code }: StoreItem) {
    const reads = [purchases.refetch({ throwOnError: true }), points.refetch({ throwOnError: true })] as const
    const [{ data = [] }] = await Promise.all(reads)
    return data.filter(({ item }) => item.code === code).length
  }

  return async function exchange(item: StoreItem, isOwnedOnce: boolean): Promise<ExchangeOutcome> {
    let isSent = false
    try {
      const before = await countOf(item)
      if (isOwnedOnce && before) return 'bought'
      isSent = true
      try {
        await purchase({ itemId: item.id })
        return 'bought'
      } catch (error) {
        if (error instanceof SessionEndedError) throw error
        logger.warn('A purchase got no good answer', { itemId: item.id, error })
        return (await countOf(item)) > before ? 'bought' : 'failed'
      }
    } catch (error) {
      if (error instanceof SessionEndedError) throw error
      return isSent ? 'unknown' : 'failed'
    }
  }
}
