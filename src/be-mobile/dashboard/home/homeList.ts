import type { QueryResult } from '@/api-sdk/core'
import type { JournalRow } from '@/shared/common-mobile/journal/sections'
import { createDate } from '@/foundation/dates'

/** What one tab of "Home" shows. */
export interface HomeList {
  /** With their section headers. */
  rows: JournalRow[]
  /** The requests that the rows come from. */
  sources: Pick<QueryResult<unknown>, 'isError' | 'isFetched' | 'isIncomplete' | 'isPending' | 'refetch'>[]
}

/** A row without a date must not pass for one of today. */
export const rowDate = (text: string | null | undefined) => (text ? createDate(text) : null)
