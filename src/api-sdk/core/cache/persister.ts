import { partialMatchKey, type Query, type QueryClient, type QueryKey } from '@tanstack/react-query'
import type { storage } from '@/foundation/storage'
import { isRecord } from '../caseConversion'
import { isIncomplete, markRestored } from './checks'

/** Versions of what is saved. Raise one when an answer changes in a way that its shape can't tell: its old copies are then dropped. */
export interface Busters {
  defaultBuster: string
  queryBusters: readonly { queryKey: QueryKey; buster: string }[]
}

export type Store = Pick<typeof storage, 'keys' | 'getObject' | 'setObject' | 'remove'>

type Entry = [buster: string, updatedAt: number, queryKey: QueryKey, data: unknown, isIncomplete: boolean]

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

const isEntry = (saved: unknown): saved is Entry =>
  Array.isArray(saved) && saved.length === 5 && Array.isArray(saved[2])

/**
 * Age counts back from the last answer. Whoever opens the app after months, at a doctor's desk without a line, finds
 * their card as they left it.
 */
function oldestKept(saved: unknown[]) {
  const days = saved.filter(isEntry).map(([, updatedAt]) => updatedAt)
  return Math.min(Date.now(), Math.max(...days)) - MAX_AGE
}

/** Restored answers are stale: a screen shows them and fetches them again. */
function restore(client: QueryClient, busters: Busters, store: Store) {
  const cache = client.getQueryCache()
  const saved = store.keys(PREFIX).map((name) => [name, store.getObject<unknown>(name)] as const)
  const oldest = oldestKept(saved.map(([, entry]) => entry))
  for (const [name, entry] of saved) {
    const queryHash = name.slice(PREFIX.length)
    if (cache.get(queryHash)) continue
    if (!isEntry(entry) || entry[0] !== busterOf(entry[2], busters) || entry[1] <= oldest) {
      store.remove(name)
      continue
    }
    const [, dataUpdatedAt, queryKey, data, wasIncomplete] = entry
    const query = cache.build<unknown, Error>(
      client,
      { queryKey, queryHash },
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
        const { queryKey, state } = query
        const entry: Entry = [
          busterOf(queryKey, busters),
          state.dataUpdatedAt,
          queryKey,
          state.data,
          isIncomplete(query),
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
