import { SessionEndedError } from '@/api-sdk/core'
import {
  useCreatePurchaseMutation,
  useGetPointsQuery,
  useListPurchasesQuery,
  type StoreItem,
} from '@/api-sdk/fr/gamification'
import { unconfirmed } from '@/foundation/unconfirmed'
import { logger } from '../logger'

/**
 * "unknown": the connection is gone, and nobody can say whether the berries are.
 * "given": nothing was sent, since the gift before, of which nobody could say so, has arrived after all.
 */
export type ExchangeOutcome = 'bought' | 'failed' | 'unknown' | 'given'

/** Noted while a purchase is on its way, with how many the server held before it. A restart may cut it short. */
const SENT = 'walkPurchase'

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
    const [{ data }] = await Promise.all(reads)
    if (!data) throw new Error('The purchases were not read')
    return data.filter(({ item }) => item.code === code).length
  }

  return async function exchange(item: StoreItem, isOwnedOnce: boolean): Promise<ExchangeOutcome> {
    try {
      const before = await countOf(item)
      const beforeLast = unconfirmed.read(SENT, item.id)
      unconfirmed.settle(SENT, item.id)
      if (isOwnedOnce && before) return 'bought'
      if (beforeLast !== undefined && before > Number(beforeLast)) return 'given'
      unconfirmed.note(SENT, item.id, before, 1)
      const isBought = await purchase({ itemId: item.id }).then(
        () => true,
        async (error: unknown) => {
          if (error instanceof SessionEndedError) throw error
          logger.warn('A purchase got no good answer', { itemId: item.id, error })
          return (await countOf(item)) > before
        },
      )
      if (!isBought) return 'failed'
      unconfirmed.settle(SENT, item.id)
      return 'bought'
    } catch (error) {
      if (error instanceof SessionEndedError) throw error
      return unconfirmed.read(SENT, item.id) === undefined ? 'failed' : 'unknown'
    }
  }
}
