import type { QueryKey, UseQueryResult } from '@tanstack/react-query'
import { toCacheOptions, useApiQueries, useApiQuery, type QueryOptions } from './cache/queries'
import { useApiSdk, useCurrentUserId, type ApiSdk } from './CommonApiSdkProvider'
import { SessionEndedError, type RequestError } from './errors'
import { checkShape, type Shape } from './shape'
import { createTools, type Tools } from './tools'
import { toPath, type Id, type Target } from './url'

export { mutation } from './mutation'
export { search, url, type Id } from './url'

export interface QueryDeclaration<Answer, Data, Recovered> {
  key: QueryKey
  get: Target<Answer>
  expands?: readonly string[]
  /** Sent as a POST: a read that the server offers as one. */
  body?: unknown
  /** Throws to fail the query before any request. */
  check?: () => void
  /** The answer keeps the server's keys. */
  raw?: true
  /** An answer without it fails the query and is never cached: a missing sum must not be shown as 0. */
  shape?: Shape
  /** Shapes the answer before it is cached. JSON values only, or it isn't saved: dates belong in `select`. */
  pick?: (answer: Answer) => Data
  /**
   * What the caller's `enabled` does. plain (the default): it may switch the query off. fixed: nothing.
   * optIn: it must switch it on. caller: it beats `ready`. No rule starts a query whose path lacks a value.
   */
  rule?: 'plain' | 'fixed' | 'optIn' | 'caller'
  /** A further condition, besides every value of the path being set. */
  ready?: boolean
  /** False keeps the query off the disk: keys, anything keyed by a token. */
  saved?: false
  /** Options that win over the caller's. */
  own?: Omit<QueryOptions<unknown>, 'enabled' | 'select' | 'saved' | 'initialData' | 'placeholderData'>
  /** Gives the value that stands for a failed request, or throws the error again. */
  recover?: (error: RequestError) => Recovered
  /** Fills other cache entries or the store from the answer. */
  feed?: (data: Data, tools: Tools) => void
}

/** The cache refuses undefined, so it holds null instead. */
type Cached<Data> = Data extends undefined ? null : Data
/** A caller may not have an `Id` yet: the query then waits. */
type Given<Args> = {
  [Index in keyof Args]: Id extends Args[Index] ? Args[Index] | null | undefined : Args[Index]
}

export interface CallerOptions<Data, Out = Data> extends Omit<QueryOptions<Data, Out>, 'enabled'> {
  enabled?: boolean
}

export interface QueryHook<Args extends unknown[], Data> {
  <Out = Data>(...args: [...Args, options?: CallerOptions<Data, Out>]): UseQueryResult<Out, RequestError>
  getKey(...args: Args): QueryKey
  /** A hook: one result for each first argument, in order. */
  many(ids: readonly Args[0][] | undefined): UseQueryResult<Data, RequestError>[]
  /** Loads through the cache without a screen, to preload. `useApiSdk()` gives the first argument. */
  fetch(sdk: ApiSdk, ...args: Args): Promise<Data>
}

function isEnabled<A, D, R>(
  { get, ready = true, rule = 'plain' }: QueryDeclaration<A, D, R>,
  asked?: boolean,
) {
  const wanted = {
    plain: ready && asked !== false,
    fixed: ready,
    optIn: ready && asked === true,
    caller: asked ?? ready,
  }
  return toPath(get).ready && wanted[rule]
}

async function read<A, D, R>(declaration: QueryDeclaration<A, D, R>, tools: Tools) {
  const { get, expands, body, raw, pick, recover, feed } = declaration
  declaration.check?.()
  const client = raw ? tools.rawApi : tools.api
  let answer: A
  try {
    answer = await (body === undefined ? client.get(get, expands) : client.post(get, body))
  } catch (error) {
    if (!recover || error instanceof SessionEndedError) throw error
    return recover(error as RequestError)
  }
  if (declaration.shape) checkShape(answer, declaration.shape)
  const data = pick ? pick(answer) : (answer as unknown as D)
  feed?.(data, tools)
  return data
}

/** The hook of one read. It takes the arguments of `declare`, then the caller's options. */
export function query<Args extends unknown[], Answer, Data = Answer, Recovered = never>(
  declare: (...args: Args) => QueryDeclaration<Answer, Data, Recovered>,
) {
  type Result = Cached<Data | Recovered>

  function describe(sdk: ApiSdk, args: unknown[], asked?: boolean) {
    const declaration = declare(...(args as Args))
    return {
      ...(declaration.own as QueryOptions<Result>),
      ...(declaration.saved === false && { saved: false }),
      queryKey: declaration.key,
      queryFn: async () => ((await read(declaration, createTools(sdk))) ?? null) as Result,
      enabled: isEnabled(declaration, asked),
    }
  }

  function useOne(...all: unknown[]) {
    const count = declare.length
    const options = (all[count] ?? {}) as CallerOptions<Result>
    if (all.length > count + 1 || typeof options !== 'object') {
      throw new Error(
        `Expected ${count} arguments, then options. An argument with a default value doesn't count.`,
      )
    }
    const { queryKey, queryFn, ...own } = describe(useApiSdk(), all.slice(0, count), options.enabled)
    return useApiQuery(queryKey, queryFn, { ...options, ...own })
  }

  function useMany(ids: readonly unknown[] = []) {
    const sdk = useApiSdk()
    return useApiQueries(ids.map((id) => describe(sdk, [id])))
  }

  return Object.assign(useOne, {
    getKey: (...args: Args) => declare(...args).key,
    many: useMany,
    fetch: (sdk: ApiSdk, ...args: Args) => sdk.queryClient.fetchQuery(toCacheOptions(describe(sdk, args))),
  }) as unknown as QueryHook<Given<Args>, Result>
}

/** The same hook, given the signed-in member's id as its first argument. */
export function forCurrentUser<Rest extends unknown[], Data>(
  useForUser: QueryHook<[Id | null | undefined, ...Rest], Data>,
) {
  return function useForCurrentUser<Out = Data>(...rest: [...Rest, options?: CallerOptions<Data, Out>]) {
    return useForUser<Out>(useCurrentUserId(), ...rest)
  }
}
