import type { QueryResult } from '@/api-sdk/core'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { EsErrorScreen } from '../../screens/EsErrorScreen'

type Source = Pick<QueryResult<unknown>, 'error' | 'isLoading' | 'isFetching'> & { refetch(): unknown }

/** Stands in for a screen while an answer is missing, or lacks the person whom the screen is about. */
export function Pending({ sources }: { sources: Source[] }) {
  if (sources.some(({ isLoading, isFetching }) => isLoading || isFetching)) return <LoadingScreenContainer />
  return (
    <EsErrorScreen
      error={sources.find(({ error }) => error)?.error}
      onPress={() => Promise.all(sources.map(({ refetch }) => refetch()))}
    />
  )
}
