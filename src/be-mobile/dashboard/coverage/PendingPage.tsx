import { LoadingScreen } from '@/shared/common-mobile/screens/LoadingScreen'
import { BeErrorScreen } from '../../screens/BeErrorScreen'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'

interface Needed {
  data: unknown
  error: unknown
  isFetching: boolean
  refetch(): unknown
}

/** Stands for a page that still lacks an answer: a loader, or the failure with a retry. Both have a way back. */
export function PendingPage({ queries }: { queries: Needed[] }) {
  const failed = queries.filter(({ data, error, isFetching }) => !data && error && !isFetching)
  if (failed[0])
    return (
      <BeErrorScreen error={failed[0].error} onPress={() => failed.forEach((query) => query.refetch())} />
    )
  return (
    <ScreenContainer>
      <LoadingScreen />
    </ScreenContainer>
  )
}
