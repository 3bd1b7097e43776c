import type { QueryKey } from '@tanstack/react-query'
import { checkFetched } from './cache/checks'
import { normalizeKey } from './cache/keys'
import {
  forgetRefused,
  prepareQuery,
  useApiQueries,
  useCachedQuery,
  type QueryOptions,
  type QueryResult,
} from './cache/queries'
import { useApiSdk, useCurrentUserId, type ApiSdk } from './CommonApiSdkProvider'
import { EmptyAnswerError, saysGone, SessionEndedError, type RequestError } from './errors'
import { orNull, type AnyShape, type Shape } from './shape'
import { createTools, type Tools } from './tools'
import { toPath, type Id, type Target } from './url'

export { mutation } from './mutation'
export { ifMissing, orElse, orFalse, orNull, orZero, wholeList, type Shape } from './shape'
export { filtered, search, url, type Id } from './url'

// `AnyShape` keeps the literals from widening while the answer's type is still being inferred.
type ShapeOf<Value> = AnyShape & NoInfer<Shape<Value>>

/** Without a `pick`, nothing is picked and the data are the answer. */
type DataOf<Answer, Picked> = [Picked] extends [never] ? Answer : Picked

interface Read<Answer, Picked, Recovered> {
  /** An id may stand in it as a text or as a number: both name the same entry. */
  key: QueryKey
  get: Target<Answer>
  expands?: readonly string[]
  /** Sent as a POST: a read that the server offers as one. */
  body?: unknown
  /** Throws to fail the query before any request. */
  check?: () => void
  /** The answer keeps the server's keys. */
  raw?: true
  /**
   * An answer that doesn't fit fails the query and is never cached. When only rows are left out, it `isIncomplete`.
   * Only an `unknown` answer may do without, and then stays off the disk.
   */
  shape?: ShapeOf<Answer>
  /** Shapes the answer before it is cached. JSON values only, or it isn't saved: dates belong in `select`. */
  pick?: (answer: Answer) => Picked
  /** With `pick`: the shape of what it gives, which is what comes back from the disk. */
  pickedShape?: AnyShape & NoInfer<[Picked] extends [never] ? unknown : Shape<Picked>>
  /**
   * What the caller's `enabled` does. plain (the default): it may switch the query off. fixed: nothing.
   * optIn: it must switch it on. caller: it beats `ready`. No rule starts a query whose path lacks a value.
   */
  rule?: 'plain' | 'fixed' | 'optIn' | 'caller'
  /** A further condition, besides every value of the path being set. */
  ready?: boolean
  /** False keeps the query off the disk: keys, anything keyed by a token. */
  saved?: false
  /** It is about a relative, who may come to keep it to themselves. Once the server refuses it, the phone forgets it too. */
  mayBeWithdrawn?: true
  /** Options that win over the caller's. */
  own?: Omit<QueryOptions<unknown>, 'enabled' | 'select' | 'saved' | 'initialData' | 'placeholderData'>
  /** Gives the value that stands for a failed request, or throws the error again. */
  recover?: (error: RequestError) => Recovered
  /** Called once when the query fails, after its retries. */
  onFailure?: (error: RequestError) => void
  /** Fills other cache entries or the store from the answer. */
  feed?: (data: NoInfer<DataOf<Answer, Picked>>, tools: Tools) => void
}

/** A `recover`: what stands for a record that the server doesn't have. It may answer a 404 or nothing at all. */
export const ifNone =
  <None>(none: None) =>
  (error: RequestError) => {
    if (error.status === 404 || error instanceof EmptyAnswerError) return none
    throw error
  }

export type QueryDeclaration<Answer, Picked, Recovered> = Read<Answer, Picked, Recovered> &
  (unknown extends Answer ? {} : { shape: AnyShape }) &
  ({ pick?: undefined } | { pickedShape: AnyShape } | { saved: false })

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
  <Out = Data>(...args: [...Args, options?: CallerOptions<Data, Out>]): QueryResult<Out>
  getKey(...args: Args): QueryKey
  /** A hook: one result for each first argument, in order. */
  many<Out = Data>(
    ids: readonly Args[0][] | undefined,
    options?: CallerOptions<Data, Out>,
  ): QueryResult<Out>[]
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

/** The path without its ids, tokens and parameters. */
const nameForLogs = (get: Target) =>
  toPath(get)
    .text.replace(/\?.*/, '')
    .replace(/[^/]*\d[^/]*/g, ':id')

async function read<A, D, R>(declaration: QueryDeclaration<A, D, R>, tools: Tools) {
  const { key, get, expands, body, raw, shape = 'unknown', pick, recover, feed } = declaration
  declaration.check?.()
  const client = raw ? tools.rawApi : tools.api
  let answer: A
  try {
    answer = await (body === undefined ? client.get(get, expands) : client.post(get, body))
  } catch (error) {
    if (declaration.mayBeWithdrawn && saysGone(error)) forgetRefused(tools.cache, key)
    if (!recover || error instanceof SessionEndedError) throw error
    return recover(error as RequestError)
  }
  answer = checkFetched<A>(tools.cache, key, answer, shape, nameForLogs(get))
  const data = (pick ? pick(answer) : answer) as DataOf<A, D>
  feed?.(data, tools)
  return data
}

/** The hook of one read. It takes the arguments of `declare`, then the caller's options. */
export function query<Args extends unknown[], Answer, Picked = never, Recovered = never>(
  declare: (...args: Args) => QueryDeclaration<Answer, Picked, Recovered>,
) {
  type Result = Cached<DataOf<Answer, Picked> | Recovered>

  function describe(sdk: ApiSdk, args: unknown[], asked?: boolean, isForMember = false) {
    const declaration = declare(...(args as Args))
    const cachedShape: AnyShape = declaration.pickedShape ?? declaration.shape ?? 'unknown'
    return {
      ...(declaration.own as QueryOptions<Result>),
      ...((declaration.saved === false || !declaration.shape) && { saved: false }),
      queryKey: declaration.key,
      queryFn: async () => {
        // React may start a query, and the cache try it again, after a sign-out.
        if (isForMember && !sdk.rawApi.authHelpers.loggedIn()) throw new SessionEndedError()
        return ((await read(declaration, createTools(sdk))) ?? null) as Result
      },
      enabled: isEnabled(declaration, asked),
      savedShape: declaration.recover ? orNull(cachedShape) : cachedShape,
      mayBeWithdrawn: declaration.mayBeWithdrawn,
      onFailure: declaration.onFailure,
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
    const described = describe(useApiSdk(), all.slice(0, count), options.enabled, useCurrentUserId() !== null)
    return useCachedQuery({ ...options, ...described })
  }

  function useMany(ids: readonly unknown[] = [], options: CallerOptions<Result> = {}) {
    const sdk = useApiSdk()
    const isMember = useCurrentUserId() !== null
    return useApiQueries(ids.map((id) => ({ ...options, ...describe(sdk, [id], options.enabled, isMember) })))
  }

  return Object.assign(useOne, {
    getKey: (...args: Args) => normalizeKey(declare(...args).key),
    many: useMany,
    fetch: (sdk: ApiSdk, ...args: Args) =>
      sdk.queryClient.fetchQuery(
        prepareQuery(sdk.queryClient, describe(sdk, args, undefined, sdk.rawApi.authHelpers.loggedIn())),
      ),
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
