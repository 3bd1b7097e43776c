import { notifyManager, useQueryClient, type Query, type QueryState } from '@tanstack/react-query'
import { use, useCallback, useSyncExternalStore } from 'react'
import { isLost, useCurrentUserId } from '@/api-sdk/core'
import { QueriesReadContext } from '@/api-sdk/core/cache/queries'
import { Box } from '@/design-system'
import { useT } from '../typed'
import { RetryBanner } from './RetryBanner'

/** What is younger may pass for the present state. */
const OLD_MS = 3600_000

/** Then the page says so of itself. */
export const isOutdated = ({
  data,
  dataUpdatedAt,
  error,
}: Pick<QueryState, 'data' | 'dataUpdatedAt' | 'error'>) =>
  data !== undefined && isLost(error) && Date.now() - dataUpdatedAt > OLD_MS

const isShownOutdated = (query: Query | undefined) => Boolean(query?.isActive() && isOutdated(query.state))

/**
 * Stands below the bar of a page that shows old answers which couldn't be refreshed: nobody may take the sum or the
 * appointment of last week for today's. The page itself stays, since a card or a number to call can't wait.
 */
export function OutdatedNotice() {
  const t = useT()
  const cache = useQueryClient()
  const read = use(QueriesReadContext)
  const isMember = useCurrentUserId() !== null
  const subscribe = useCallback(
    (onChange: () => void) => cache.getQueryCache().subscribe(notifyManager.batchCalls(onChange)),
    [cache],
  )
  // Every open page asks this at each change of any answer, so it looks at its own answers alone.
  const isShown = useSyncExternalStore(subscribe, () =>
    Array.from(read ?? []).some((hash) => isShownOutdated(cache.getQueryCache().get(hash))),
  )
  const predicate = (query: Query) => Boolean(read?.has(query.queryHash)) && isShownOutdated(query)
  if (!isMember || !isShown) return null
  return (
    <Box sx={{ marginBottom: '$px16' }}>
      <RetryBanner
        touchesTopEdge={false}
        title={t('commonMobile:outdatedPage')}
        onRetry={() => cache.refetchQueries({ predicate })}
      />
    </Box>
  )
}
