import type { QueryResult } from '@/api-sdk/core'

/** How the request for a store's orders stands. */
export const orderAnswer = (orders: QueryResult<readonly unknown[]>) => ({
  // What has failed for an earlier page may be loading again for this one.
  isFetched: orders.isFetched && !orders.isLoading,
  // Nobody may take what is left of a list for the whole.
  hasFailed: orders.isIncomplete || (orders.isError && !orders.data?.length),
  refetch: orders.refetch,
})
