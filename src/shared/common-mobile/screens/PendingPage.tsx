import { useEffect, type ReactNode } from 'react'
import { isApiError, type QueryResult } from '@/api-sdk/core'
import { Box } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { useCountryApp } from '../app/CountryApp'
import { Bone, LoadingRows } from './LoadingList'
import { LoadingScreenContainer } from './LoadingScreenContainer'

type State = 'data' | 'error' | 'isEnabled' | 'isFetching' | 'isFetchedAfterMount'
type Needed = Pick<QueryResult<unknown>, State> & { refetch(): unknown }

interface Props {
  queries: readonly Needed[]
  title?: string
  /** The page is about one record, which may be refused or missing in the answers. It then says so. */
  mayBeGone?: boolean
}

/** Stands for a page whose answers aren't all there: its grey shapes, or the failure with another try. */
export function PendingPage({ queries, title, mayBeGone = false }: Props) {
  const { ErrorScreen } = useCountryApp()
  // Every answer is there, and none has the record.
  const isUnlisted = mayBeGone && queries.every(({ data }) => data !== undefined)
  // A query that waits for another's answer starts by itself.
  const needed = queries.filter(({ data, isEnabled }) => isEnabled && (isUnlisted || data === undefined))
  const error = needed.find((query) => query.error)?.error

  const ask = () => Promise.all(needed.map(({ refetch }) => refetch()))

  const isSettled = isUnlisted && !queries.some(({ isFetching }) => isFetching)
  // An answer from before the page was opened may be older than the record.
  const isOutdated = isSettled && !needed.every(({ isFetchedAfterMount }) => isFetchedAfterMount)
  const askAgain = useLatest(ask)
  useEffect(() => {
    if (isOutdated) void askAgain.current()
  }, [isOutdated, askAgain])

  // A member's own records aren't gone when they are refused: they may be there a moment later.
  const reason = mayBeGone || !isApiError(error) ? error : undefined
  if (error) return <ErrorScreen error={reason} onPress={ask} />
  if (isSettled && !isOutdated) return <ErrorScreen isGone />
  return (
    <LoadingScreenContainer title={title}>
      <Box sx={{ padding: '$px16' }}>
        {!title && <Bone width="64%" height={24} marginBottom={16} />}
        <LoadingRows />
      </Box>
    </LoadingScreenContainer>
  )
}

interface WhenLoadedProps<Data> extends Pick<Props, 'mayBeGone'> {
  query: QueryResult<Data>
  /** What the cache holds isn't to be shown yet, or something else is still on its way. */
  isWaiting?: boolean
  children(data: Data): ReactNode
}

/** A page that needs one answer. */
export function WhenLoaded<Data>({ query, isWaiting, mayBeGone, children }: WhenLoadedProps<Data>) {
  // An answer that is there already says nothing of what is still on its way.
  if (query.data === undefined || isWaiting)
    return <PendingPage queries={[query]} mayBeGone={mayBeGone && query.data === undefined} />
  return children(query.data)
}
