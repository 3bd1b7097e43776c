import { isApiError, type QueryResult } from '@/api-sdk/core'

/** A store that is closed to the member has no orders of theirs. */
const isClosed = (error: unknown) => isApiError(error) && error.status === 403

/** How the request for a store's orders stands. */
export const orderAnswer = (orders: QueryResult<readonly unknown[]>) => ({
  // What has failed for an earlier page may be loading again for this one.
  isFetched: orders.isFetched && !orders.isLoading,
  // Nobody may take what is left of a list for the whole.
  hasFailed: orders.isIncomplete || (orders.isError && !orders.data?.length && !isClosed(orders.error)),
  refetch: orders.refetch,
})
