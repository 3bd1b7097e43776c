import { useMemo, type ReactNode } from 'react'
import { useToday } from '@/foundation/today'
import { ErrorBoundary } from '@/shared/common-mobile/app/ErrorBoundary'
import { JournalList } from '@/shared/common-mobile/journal/JournalList'
import { LoadingList } from '@/shared/common-mobile/screens/LoadingList'
import { sortAndInsertSectionItems, type JournalRow } from '@/shared/common-mobile/journal/sections'
import { useLanguage } from '@/foundation/texts'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useT, type Open } from '../../typed'
import { EmptyList, FailedList, OutdatedList } from './listStates'
import type { InsuranceTabSubTab, Segment } from './segment'

interface Props {
  name: InsuranceTabSubTab
  segment: Segment
  /** Scrolls with the rows. */
  header: ReactNode
  open: Open
  refreshing: boolean
  onRefresh(): void
}

const NO_ROWS: JournalRow[] = []

/** A row that can't be drawn costs its own list, and leaves the header and the other lists in reach. */
export function SegmentList({ name, segment: { rows, state, refetch }, header, open, ...refresh }: Props) {
  const t = useT()
  const language = useLanguage()
  const today = useToday()
  const sections = useMemo(
    () => sortAndInsertSectionItems(rows, t, language, today),
    [rows, t, language, today],
  )

  const notices = {
    loading: <LoadingList label={t('app:insuranceTabScreen.loading')} />,
    failed: <FailedList name={name} onRetry={refetch} />,
    unreadable: <FailedList name={name} isUnreadable onRetry={refetch} />,
    incomplete: <IncompleteNotice onRetry={refetch} />,
    outdated: <OutdatedList onRetry={refetch} />,
    ready: rows.length === 0 && <EmptyList name={name} open={open} />,
  }

  const list = (data: JournalRow[], notice: ReactNode) => (
    <JournalList rows={data} {...{ header, notice }} {...refresh} />
  )
  return (
    <ErrorBoundary
      resetKey={rows}
      fallback={(retry) =>
        list(NO_ROWS, <FailedList name={name} isUnreadable onRetry={() => refetch().then(retry)} />)
      }
    >
      {list(state === 'loading' ? NO_ROWS : sections, notices[state])}
    </ErrorBoundary>
  )
}
