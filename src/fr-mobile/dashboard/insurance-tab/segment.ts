import type { UseQueryResult } from '@tanstack/react-query'
import type { JournalRow } from '@/shared/common-mobile/journal/sections'

/** From left to right. */
export const SUB_TABS = ['careEvents', 'documents', 'wireTransfers', 'prevoyance'] as const
export type InsuranceTabSubTab = (typeof SUB_TABS)[number]

/** One of the tab's lists. */
export interface Segment {
  rows: JournalRow[]
  /** "failed": its own answer never came. "outdated": there is one, but a later or a lesser request failed. */
  state: 'loading' | 'failed' | 'outdated' | 'ready'
  refetch(): Promise<unknown>
}

type Query = Pick<UseQueryResult, 'data' | 'isError' | 'isLoading' | 'isEnabled' | 'refetch'>

function stateOf(needed: Query[], lesser: Query[]): Segment['state'] {
  if (needed.some(({ isError, data }) => isError && data === undefined)) return 'failed'
  if (needed.some(({ isLoading }) => isLoading)) return 'loading'
  return [...needed, ...lesser].some(({ isError }) => isError) ? 'outdated' : 'ready'
}

/** The list waits for what is `needed`, and does without the `lesser` answers. */
export const toSegment = (rows: JournalRow[], needed: Query[], lesser: Query[] = []): Segment => ({
  rows,
  state: stateOf(needed, lesser),
  // Two lists read the same answers: the second joins the request of the first.
  refetch: () =>
    Promise.all(
      [...needed, ...lesser].map(({ isEnabled, refetch }) => isEnabled && refetch({ cancelRefetch: false })),
    ),
})
