import {
  hashKey,
  useQueries,
  useQuery,
  useQueryClient,
  type QueryClientConfig,
  type QueryKey,
  type UseQueryOptions,
} from '@tanstack/react-query'
import { createContext, use, useCallback } from 'react'
import { isApiError, isNetworkError, type RequestError } from '../errors'

const mayPass = (error: unknown) =>
  (isApiError(error) && error.status >= 500) || (isNetworkError(error) && !error.timedOut)

export const defaultConfig = {
  defaultOptions: {
    queries: {
      staleTime: 30_000,
      gcTime: Infinity, // dropping an entry would drop its saved copy; those age out at the next start
      retry: (failures, error) => failures < 2 && mayPass(error),
      retryDelay: (failures) => 300 * (failures + 1),
      networkMode: 'always', // offline, fail and say so: the default waits in silence
      refetchOnReconnect: true,
      refetchOnWindowFocus: false, // a return from the background invalidates everything
    },
    // A payment must not leave by itself once the network is back.
    mutations: { networkMode: 'always' },
  },
} satisfies QueryClientConfig

export interface QueryOptions<Data, Out = Data> extends Omit<
  UseQueryOptions<Data, RequestError, Out>,
  'queryKey' | 'queryFn' | 'meta'
> {
  /** False keeps the query off the disk: keys, anything keyed by a token, addresses of local files. */
  saved?: boolean
}

export interface ApiQuery<Data, Out = Data> extends QueryOptions<Data, Out> {
  queryKey: QueryKey
  queryFn: () => Promise<Data>
}

export const toCacheOptions = <Data, Out>({ saved, ...options }: ApiQuery<Data, Out>) => ({
  ...options,
  meta: { saved },
})

/** Collects the hash of each query read below it. It is filled while rendering, so a render that crashes counts. */
export const QueriesReadContext = createContext<Set<string> | null>(null)

export function useApiQuery<Data, Out = Data>(
  queryKey: QueryKey,
  queryFn: () => Promise<Data>,
  options?: QueryOptions<Data, Out>,
) {
  use(QueriesReadContext)?.add(hashKey(queryKey))
  return useQuery(toCacheOptions({ ...options, queryKey, queryFn }))
}

export function useApiQueries<Data, Out = Data>(queries: ApiQuery<Data, Out>[]) {
  const read = use(QueriesReadContext)
  for (const { queryKey } of queries) read?.add(hashKey(queryKey))
  return useQueries({ queries: queries.map(toCacheOptions) }) as ReturnType<typeof useApiQuery<Data, Out>>[]
}

/** Gives a function that refreshes every query whose key begins with a tag. */
export function useInvalidateQueryResource() {
  const cache = useQueryClient()
  return useCallback((tag: string) => cache.invalidateQueries({ queryKey: [tag] }), [cache])
}
