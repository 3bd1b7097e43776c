import type { DeeplinkHandlerEntry } from './types'

/** The rows come from many features, so their place in the list only settles a tie. */
export function getMatchingDeeplinkHandler<Row extends Pick<DeeplinkHandlerEntry, 'path' | 'order'>>(
  path: string,
  hash: string,
  rows: readonly Row[],
): Row | undefined {
  if (!path) return undefined
  return (
    rows.find((row) => row.path === path) ??
    rows
      .filter((row) => typeof row.path === 'function' && row.path(path, hash))
      .sort((a, b) => (a.order ?? 0) - (b.order ?? 0))[0]
  )
}
