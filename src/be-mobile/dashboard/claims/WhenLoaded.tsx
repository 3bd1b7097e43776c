import type { ReactNode } from 'react'
import type { QueryResult } from '@/api-sdk/core'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { BeErrorScreen } from '../../screens/BeErrorScreen'

interface Props<Data> {
  query: QueryResult<Data>
  /** Something else is still on its way, but may fail without harm. */
  isWaiting?: boolean
  children(data: Data): ReactNode
}

/** A step that can't do without an answer. There is a way back while it loads, and a retry when it fails. */
export function WhenLoaded<Data>({ query, isWaiting, children }: Props<Data>) {
  if (query.data !== undefined && !isWaiting) return children(query.data)
  if (query.data === undefined && query.isError)
    return <BeErrorScreen error={query.error} showLogoutButton={false} onPress={() => query.refetch()} />
  return <LoadingScreenContainer />
}
