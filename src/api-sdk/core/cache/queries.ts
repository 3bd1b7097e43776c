import {
  hashKey,
  QueryCache,
  QueryClient,
  useQueries,
  useQuery,
  useQueryClient,
  type Query,
  type QueryClientConfig,
  type QueryKey,
  type UseQueryOptions,
  type UseQueryResult,
} from '@tanstack/react-query'
import { createContext, use, useCallback } from 'react'
import {
  isApiError,
  isNetworkError,
  isRateLimited,
  saysGone,
  SessionEndedError,
  type RequestError,
} from '../errors'
import type { AnyShape, Shape } from '../shape'
import { checkFetched, checkRestored, useIncomplete } from './checks'
import { normalizeKey } from './keys'

const mayPass = (error: unknown) =>
  (isApiError(error) && error.status >= 500) ||
  (isNetworkError(error) && !error.timedOut) ||
  isRateLimited(error)

const hashOf = (key: QueryKey) => hashKey(normalizeKey(key))

export const defaultConfig = {
  defaultOptions: {
    queries: {
      queryKeyHashFn: hashOf, // also for a key that was put together by hand
      staleTime: 30_000,
      gcTime: Infinity, // dropping an entry would drop its saved copy; those age out at the next start
      retry: (failures, error) => failures < 2 && mayPass(error),
      retryDelay: (failures, error) => (isRateLimited(error) ? 2000 * 4 ** failures : 300 * (failures + 1)),
      networkMode: 'always', // offline, fail and say so: the default waits in silence
      refetchOnReconnect: true,
      refetchOnWindowFocus: false, // a return from the background invalidates everything
    },
    // A payment must not leave by itself once the network is back.
    mutations: { networkMode: 'always' },
  },
} satisfies QueryClientConfig

const lastFailures = new WeakMap<object, RequestError>()

export const createQueryClient = (config: QueryClientConfig = defaultConfig) =>
  new QueryClient({
    ...config,
    queryCache: new QueryCache({
      onError(error, query) {
        // A sign-out stops what is under way, which is no failure.
        if (error instanceof SessionEndedError) return
        lastFailures.set(query, error as RequestError)
        ;(query.meta?.onFailure as ApiQuery<unknown>['onFailure'])?.(error)
      },
    }),
  })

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
  /** What a restored copy must fit. */
  savedShape: AnyShape
  mayBeWithdrawn?: boolean
  onFailure?: (error: RequestError) => void
}

export type QueryResult<Data> = UseQueryResult<Data, RequestError> & {
  /** A part of the answer didn't fit and was left out. A list then says that something is missing. */
  isIncomplete: boolean
}

/** Every reader passes through here, so none meets a restored answer that wasn't checked. */
export function prepareQuery<Data, Out>(client: QueryClient, query: ApiQuery<Data, Out>) {
  const { saved, savedShape, mayBeWithdrawn, onFailure, ...options } = query
  const queryKey = normalizeKey(options.queryKey)
  checkRestored(client, queryKey, savedShape)
  return { ...options, queryKey, meta: { saved, mayBeWithdrawn, onFailure } }
}

/**
 * Takes what was refused out of the cache, and so off the disk. Whatever else may be that relative's goes too where no page
 * shows it, and is asked again where one does.
 */
export function forgetRefused(client: QueryClient, queryKey: QueryKey) {
  const query = client.getQueryCache().get(hashOf(queryKey))
  // They were asked at its first refusal, and asking them repeats this request too.
  if (!query || (query.state.data === undefined && saysGone(lastFailures.get(query)))) return
  query.setState({ data: undefined })
  // One that was emptied before stays, since it remembers its refusal.
  const isToGo = ({ meta, state }: Query) => meta?.mayBeWithdrawn === true && state.data !== undefined
  client.removeQueries({ type: 'inactive', predicate: isToGo })
  void client.invalidateQueries({}, { cancelRefetch: false })
}

/** Collects the hash of each query read below it. It is filled while rendering, so a render that crashes counts. */
export const QueriesReadContext = createContext<Set<string> | null>(null)

/**
 * Without data, a query forgets its failure whenever it is asked anew, as on each return to the app, and would be loading
 * again: pages would take away what the member is busy with. So whoever has seen the failure keeps it until the answer.
 */
function keepFailure<Data>(client: QueryClient, hash: string, result: QueryResult<Data>) {
  const query = client.getQueryCache().get(hash)
  const error = query && lastFailures.get(query)
  if (!error) return result
  const kept = {
    status: 'error',
    error,
    isError: true,
    isLoadingError: true,
    isPending: false,
    isLoading: false,
  }
  return new Proxy(result, {
    get: (target, name) =>
      Reflect.get(name in kept && target.isLoading && target.isFetchedAfterMount ? kept : target, name),
  })
}

// The results are added to, not copied: a copy reads every field, and the screen would then render at each change of any.

export function useCachedQuery<Data, Out = Data>(query: ApiQuery<Data, Out>): QueryResult<Out> {
  const client = useQueryClient()
  const hash = hashOf(query.queryKey)
  use(QueriesReadContext)?.add(hash)
  const options = prepareQuery(client, query)
  const [isIncomplete = false] = useIncomplete(client, [options.queryKey])
  return keepFailure(client, hash, Object.assign(useQuery(options), { isIncomplete }))
}

export function useApiQueries<Data, Out = Data>(wanted: ApiQuery<Data, Out>[]): QueryResult<Out>[] {
  const client = useQueryClient()
  const read = use(QueriesReadContext)
  const queries = wanted.map((query) => prepareQuery(client, query))
  const keys = queries.map(({ queryKey }) => queryKey)
  const hashes = keys.map(hashOf)
  for (const hash of hashes) read?.add(hash)
  const incomplete = useIncomplete(client, keys)
  const results = useQueries({ queries }) as UseQueryResult<Out, RequestError>[]
  return results.map((result, index) =>
    keepFailure(client, hashes[index]!, Object.assign(result, { isIncomplete: incomplete[index] ?? false })),
  )
}

/** A read that isn't one request to our API: an outside service, several requests. The others are a `query`. */
export function useApiQuery<Data, Out = Data>(
  queryKey: QueryKey,
  load: () => Promise<Data>,
  { shape, ...options }: QueryOptions<Data, Out> & { shape: AnyShape & NoInfer<Shape<Data>> },
) {
  const client = useQueryClient()
  const queryFn = async () => checkFetched<Data>(client, queryKey, await load(), shape, 'outside the API')
  return useCachedQuery({ ...options, queryKey, queryFn, savedShape: shape })
}

/**
 * What a list draws until the answer is there, or after a failure that the page tells of. A rule takes `data` itself: it
 * gets its facts only once they are known.
 */
export const listedSoFar = <Item>(data: readonly Item[] | undefined) => (data ?? []) as Item[]

/** Gives a function that refreshes every query whose key begins with a tag. */
export function useInvalidateQueryResource() {
  const cache = useQueryClient()
  return useCallback((tag: string) => cache.invalidateQueries({ queryKey: [tag] }), [cache])
}
