import type { QueryResult } from '@/api-sdk/core'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { ErrorScreen } from './ErrorScreen'

/** A whole page in place of one whose answers aren't all there: the loader, or the failure with another try. */
export function PendingPage({ queries, title }: { queries: QueryResult<unknown>[]; title?: string }) {
  const missing = queries.filter(({ data }) => data === undefined)
  const error = missing.find((query) => query.error)?.error
  if (!error) return <LoadingScreenContainer title={title} />
  return <ErrorScreen error={error} onPress={() => Promise.all(missing.map(({ refetch }) => refetch()))} />
}
