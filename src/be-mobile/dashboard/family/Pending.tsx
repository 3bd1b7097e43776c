import type { QueryResult } from '@/api-sdk/core'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { BeErrorScreen } from '../../screens/BeErrorScreen'

type Source = Pick<QueryResult<unknown>, 'data' | 'error' | 'isFetched'> & { refetch(): unknown }

/** Stands in for a screen while one of its answers is missing. */
export function Pending({ sources }: { sources: Source[] }) {
  const failed = sources.filter(({ data, isFetched }) => data === undefined && isFetched)
  if (!failed.length) return <LoadingScreenContainer />
  return (
    <BeErrorScreen
      error={failed[0]?.error}
      onPress={() => Promise.all(failed.map(({ refetch }) => refetch()))}
    />
  )
}
