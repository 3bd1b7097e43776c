import { Screen } from '@/design-system'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useT } from '../../typed'
import { LoadFailureScreen } from '../LoadFailureScreen'
import type { useBookedSession } from './useSessions'

/** In place of a session that is on its way, can't be loaded or doesn't exist. */
export function MissingSession({ query }: Pick<ReturnType<typeof useBookedSession>, 'query'>) {
  const t = useT()
  if (!query.isFetchedAfterMount) return <LoadingScreenContainer />
  if (query.isError || query.isIncomplete || !query.data)
    return (
      <LoadFailureScreen
        title={t('medicalChat:mobileClinicBooking.upcomingSession.failed')}
        error={query.error}
        onRetry={query.refetch}
      />
    )
  return (
    <ErrorScreen
      leftItem={<Screen.BackButton />}
      title={t('medicalChat:mobileClinicBooking.upcomingSession.notFound.title')}
      message={t('medicalChat:mobileClinicBooking.upcomingSession.notFound.description')}
    />
  )
}
