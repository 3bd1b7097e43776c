import { UnexpectedAnswerError, type QueryResult } from '@/api-sdk/core'
import type { JournalRow } from '@/shared/common-mobile/journal/sections'
import { isOutdated } from '@/shared/common-mobile/screens/OutdatedNotice'

/** From left to right. */
export const SUB_TABS = ['careEvents', 'documents', 'wireTransfers', 'prevoyance'] as const
export type InsuranceTabSubTab = (typeof SUB_TABS)[number]

/** One of the tab's lists. */
export interface Segment {
  rows: JournalRow[]
  /**
   * "failed": its own answer never came. "unreadable": it came, but can't be used. "incomplete": rows are left out.
   * "outdated": there is an answer, but a later or a lesser request failed, and the page doesn't say so itself.
   */
  state: 'loading' | 'failed' | 'unreadable' | 'incomplete' | 'outdated' | 'ready'
  refetch(): Promise<unknown>
}

type Query = Pick<
  QueryResult<unknown>,
  'data' | 'dataUpdatedAt' | 'error' | 'isError' | 'isIncomplete' | 'isLoading' | 'isEnabled' | 'refetch'
>

function stateOf(needed: Query[], lesser: Query[]): Segment['state'] {
  const failed = needed.find(({ isError, data }) => isError && data === undefined)
  if (failed) return failed.error instanceof UnexpectedAnswerError ? 'unreadable' : 'failed'
  if (needed.some(({ isLoading }) => isLoading)) return 'loading'
  const all = [...needed, ...lesser]
  if (all.some(({ isIncomplete }) => isIncomplete)) return 'incomplete'
  return all.some((query) => query.isError && !isOutdated(query)) ? 'outdated' : 'ready'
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
