import type { QueryResult } from '@/api-sdk/core'
import { useT } from '../typed'
import { IncompleteNotice } from './IncompleteNotice'
import { LoadingRows } from './LoadingList'

/** In place of a section whose answers aren't all there. The rest of the screen works without it. */
export function PendingSection({ queries }: { queries: readonly QueryResult<unknown>[] }) {
  const t = useT()
  const failed = queries.filter(({ data, error }) => data === undefined && error)
  if (failed.length === 0) return <LoadingRows rows={2} />
  return (
    <IncompleteNotice
      message={t('commonMobile:sectionNotLoaded')}
      onRetry={() => Promise.all(failed.map(({ refetch }) => refetch()))}
    />
  )
}
