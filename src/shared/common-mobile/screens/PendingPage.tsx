import { useState, type ReactNode } from 'react'
import type { QueryResult } from '@/api-sdk/core'
import { Box } from '@/design-system'
import { useCountryApp } from '../app/CountryApp'
import { Bone, LoadingRows } from './LoadingList'
import { LoadingScreenContainer } from './LoadingScreenContainer'

type Needed = Pick<QueryResult<unknown>, 'data' | 'error' | 'isFetching'> & { refetch(): unknown }

interface Props {
  queries: readonly Needed[]
  title?: string
  /** The answers may all be there and yet lack what the page is about. It then says so. */
  mayBeGone?: boolean
}

/** Stands for a page whose answers aren't all there: its grey shapes, or the failure with another try. */
export function PendingPage({ queries, title, mayBeGone = false }: Props) {
  const { ErrorScreen } = useCountryApp()
  // A query forgets its failure while it tries again, but the busy button stays.
  const [retried, setRetried] = useState<unknown>()
  const needed = mayBeGone ? queries : queries.filter(({ data }) => data === undefined)
  const error = needed.find((query) => query.error)?.error ?? retried

  async function retry() {
    setRetried(error)
    await Promise.all(needed.map(({ refetch }) => refetch()))
    setRetried(undefined)
  }

  if (error) return <ErrorScreen error={error} onPress={retry} />
  const isGone = mayBeGone && queries.every(({ data, isFetching }) => data !== undefined && !isFetching)
  if (isGone) return <ErrorScreen isGone />
  return (
    <LoadingScreenContainer title={title}>
      <Box sx={{ padding: '$px16' }}>
        {!title && <Bone width="64%" height={24} marginBottom={16} />}
        <LoadingRows />
      </Box>
    </LoadingScreenContainer>
  )
}

interface WhenLoadedProps<Data> {
  query: QueryResult<Data>
  /** What the cache holds isn't to be shown yet, or something else is still on its way. */
  isWaiting?: boolean
  children(data: Data): ReactNode
}

/** A page that needs one answer. */
export function WhenLoaded<Data>({ query, isWaiting, children }: WhenLoadedProps<Data>) {
  if (query.data === undefined || isWaiting) return <PendingPage queries={[query]} />
  return children(query.data)
}
