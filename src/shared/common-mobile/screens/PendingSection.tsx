import { useT } from '../typed'
import { IncompleteNotice } from './IncompleteNotice'
import { LoadingRows } from './LoadingList'

interface Needed {
  data: unknown
  error: unknown
  refetch(): Promise<unknown>
}

/** In place of a section whose answers aren't all there. The rest of the screen works without it. */
export function PendingSection({ queries }: { queries: readonly Needed[] }) {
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
