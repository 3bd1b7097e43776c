// Nothing reaches a screen without having passed its shape, whether it came from the server or from the disk.
import type { Query, QueryClient, QueryKey } from '@tanstack/react-query'
import { useSyncExternalStore } from 'react'
import { Logger } from '@/foundation/logger'
import { UnexpectedAnswerError } from '../errors'
import { fitShape, type AnyShape } from '../shape'

const unchecked = new WeakSet<Query>()
const incomplete = new WeakSet<Query>()
const listeners = new Set<() => void>()

const find = (client: QueryClient, queryKey: QueryKey) =>
  client.getQueryCache().get(client.defaultQueryOptions({ queryKey }).queryHash)

export const isIncomplete = (query: Query | undefined) => query !== undefined && incomplete.has(query)

/** The shape lives with the endpoint, which may not be loaded yet: the check waits for the first reader. */
export function markRestored(query: Query, wasIncomplete: boolean) {
  unchecked.add(query)
  if (wasIncomplete) incomplete.add(query)
}

/** For who has no shape at hand: nothing while the entry is a restored one that no reader has checked yet. */
export function checkedData<Data>(client: QueryClient, key: QueryKey) {
  const query = find(client, key)
  return query && !unchecked.has(query) ? (query.state.data as Data | undefined) : undefined
}

/** A restored answer that doesn't fit is dropped, as if it had never been saved. */
export function checkRestored(client: QueryClient, key: QueryKey, shape: AnyShape) {
  const query = find(client, key)
  if (!query || !unchecked.delete(query)) return
  const fit = fitShape(query.state.data, shape)
  if (fit.faults.length) Logger.warn('A saved answer does not fit', { faults: fit.faults })
  if (!fit.fits) return client.getQueryCache().remove(query)
  if (fit.faults.length) incomplete.add(query)
  if (fit.value !== query.state.data) query.setState({ data: fit.value })
}

/** Gives what fits of a fetched answer, or throws. `source` names it in the logs, so it holds no id. */
export function checkFetched<Answer>(
  client: QueryClient,
  key: QueryKey,
  answer: unknown,
  shape: AnyShape,
  source: string,
) {
  const fit = fitShape<Answer>(answer, shape)
  const hasFaults = fit.faults.length > 0
  if (hasFaults) {
    const message = fit.fits ? 'A part of an answer was left out' : 'An answer does not fit'
    Logger.error(message, { source, faults: fit.faults })
  }
  if (!fit.fits) throw new UnexpectedAnswerError(fit.faults)

  const query = find(client, key)
  if (query && hasFaults !== incomplete.has(query)) {
    if (hasFaults) incomplete.add(query)
    else incomplete.delete(query)
    for (const listener of listeners) listener()
  }
  return fit.value
}

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** For each key, whether a part of its answer was left out. That can change while the data stay the same. */
export function useIncomplete(client: QueryClient, keys: QueryKey[]) {
  const read = () => keys.map((key) => isIncomplete(find(client, key)))
  useSyncExternalStore(subscribe, () => read().join())
  return read()
}
