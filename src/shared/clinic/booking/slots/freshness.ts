import type { QueryResult } from '@/api-sdk/core'

export const FRESH_FOR = 300_000

/** Others book at the same time, so a calendar on screen is kept up to date. */
export const keptFresh = {
  staleTime: FRESH_FOR,
  refetchInterval: 30_000,
  refetchOnMount: 'always',
  refetchOnReconnect: 'always',
  retry: 3,
} as const

/** Also during its next try: the cache calls that a first load, which would bring a loader back every half minute. */
export const hasFailed = ({ isError, data, errorUpdateCount }: QueryResult<unknown>) =>
  isError || (data === undefined && errorUpdateCount > 0)
