import type { QueryResult } from '@/api-sdk/core'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { BeErrorScreen } from './BeErrorScreen'

type Needed = Pick<QueryResult<unknown>, 'data' | 'error' | 'isFetched'> & { refetch(): unknown }

/** Stands for a page that still lacks an answer: a loader, or the failure with a retry. Both have a way back. */
export function PendingPage({ queries }: { queries: Needed[] }) {
  const failed = queries.filter(({ data, isFetched }) => data === undefined && isFetched)
  if (!failed.length) return <LoadingScreenContainer />
  return (
    <BeErrorScreen
      error={failed[0]?.error}
      onPress={() => Promise.all(failed.map(({ refetch }) => refetch()))}
    />
  )
}
