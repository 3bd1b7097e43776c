import type { ReactNode } from 'react'
import type { QueryResult } from '@/api-sdk/core'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { EsErrorScreen } from './EsErrorScreen'

interface Props<Data> {
  query: QueryResult<Data>
  /** What the cache holds isn't to be shown yet. */
  isWaiting?: boolean
  children(data: Data): ReactNode
}

/** A screen that can't do without an answer. There is a way back while it loads, and a retry when it fails. */
export function WhenLoaded<Data>({ query, isWaiting, children }: Props<Data>) {
  if (query.data !== undefined && !isWaiting) return children(query.data)
  if (query.data === undefined && query.isError)
    return <EsErrorScreen error={query.error} onPress={() => query.refetch()} />
  return <LoadingScreenContainer />
}
