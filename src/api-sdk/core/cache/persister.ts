import { partialMatchKey, type Query, type QueryClient, type QueryKey } from '@tanstack/react-query'
import type { storage } from '@/foundation/storage'
import { isRecord } from '../caseConversion'
import { isIncomplete, markRestored } from './checks'

/** Versions of what is saved. Raise one when an answer changes in a way that its shape can't tell: its old copies are then dropped. */
export interface Busters {
  defaultBuster: string
  queryBusters: readonly { queryKey: QueryKey; buster: string }[]
  /**
   * What the way to the insurance card and the card itself need. It is kept however long the app stays closed, for a
   * doctor's desk without a line. Anything else would pass for today's: a sum to pay, an appointment.
   */
  lasting?: readonly QueryKey[]
}

export type Store = Pick<typeof storage, 'keys' | 'getObject' | 'setObject' | 'remove'>

type Entry = [
  buster: string,
  updatedAt: number,
  queryKey: QueryKey,
  data: unknown,
  isIncomplete: boolean,
  mayBeWithdrawn?: boolean,
]

// One stored value for each query: a change rewrites that one alone, and a bad one costs that one alone.
const PREFIX = '@KivoQuery:'
const MAX_AGE = 14 * 24 * 3600_000
const SAVE_DELAY = 1000

const busterOf = (key: QueryKey, { defaultBuster, queryBusters }: Busters) =>
  queryBusters.find(({ queryKey }) => partialMatchKey(key, queryKey))?.buster ?? defaultBuster

/** A date, a response or bytes would come back as something else. */
function isJson(value: unknown, depth = 0): boolean {
  if (typeof value !== 'object' || value === null)
    return typeof value !== 'function' && typeof value !== 'bigint'
  const isPlain = Array.isArray(value) || isRecord(value)
  return isPlain && depth < 64 && Object.values(value).every((item) => isJson(item, depth + 1))
}

const isToBeSaved = ({ meta, gcTime, state: { data } }: Query) =>
  meta?.saved !== false && gcTime > 0 && data !== undefined && isJson(data)

function isUsable(entry: unknown, busters: Busters): entry is Entry {
  if (!Array.isArray(entry) || entry.length < 5) return false
  const [buster, updatedAt, queryKey] = entry as Entry
  if (!Array.isArray(queryKey) || buster !== busterOf(queryKey, busters)) return false
  const isLasting = busters.lasting?.some((key) => partialMatchKey(queryKey, key))
  return isLasting || Date.now() - updatedAt < MAX_AGE
}

/** Restored answers are stale: a screen shows them and fetches them again. */
function restore(client: QueryClient, busters: Busters, store: Store) {
  const cache = client.getQueryCache()
  for (const name of store.keys(PREFIX)) {
    const queryHash = name.slice(PREFIX.length)
    if (cache.get(queryHash)) continue
    const entry = store.getObject(name)
    if (!isUsable(entry, busters)) {
      store.remove(name)
      continue
    }
    const [, dataUpdatedAt, queryKey, data, wasIncomplete, mayBeWithdrawn] = entry
    const query = cache.build<unknown, Error>(
      client,
      { queryKey, queryHash, meta: { mayBeWithdrawn } },
      { ...RESTORED, data, dataUpdatedAt },
    )
    markRestored(query, wasIncomplete)
  }
}

const RESTORED = {
  status: 'success',
  fetchStatus: 'idle',
  isInvalidated: true,
  dataUpdateCount: 1,
  error: null,
  errorUpdateCount: 0,
  errorUpdatedAt: 0,
  fetchFailureCount: 0,
  fetchFailureReason: null,
  fetchMeta: null,
} as const

/** Restores the saved queries, then keeps their copies up to date. A failed refresh leaves the last good answer. */
export function persistQueries(client: QueryClient, busters: Busters, store: Store) {
  restore(client, busters, store)

  const cache = client.getQueryCache()
  const changed = new Set<string>()
  let timer: ReturnType<typeof setTimeout> | undefined

  function flush() {
    clearTimeout(timer)
    timer = undefined
    for (const hash of changed) {
      const query = cache.get(hash)
      if (query && isToBeSaved(query)) {
        const { queryKey, state, meta } = query
        const entry: Entry = [
          busterOf(queryKey, busters),
          state.dataUpdatedAt,
          queryKey,
          state.data,
          isIncomplete(query),
          meta?.mayBeWithdrawn === true,
        ]
        store.setObject(PREFIX + hash, entry)
      } else store.remove(PREFIX + hash)
    }
    changed.clear()
  }

  const unsubscribe = cache.subscribe((event) => {
    const hasNewData = event.type === 'updated' && ['success', 'setState'].includes(event.action.type)
    if (!hasNewData && event.type !== 'removed') return
    changed.add(event.query.queryHash)
    timer ??= setTimeout(flush, SAVE_DELAY)
  })

  return {
    flush,
    stop() {
      unsubscribe()
      flush()
    },
  }
}

export function removeSavedQueries(store: Store) {
  for (const name of store.keys(PREFIX)) store.remove(name)
}
