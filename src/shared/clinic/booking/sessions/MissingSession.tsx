import { Screen } from '@/design-system'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useT as useShellT } from '@/shared/common-mobile/typed'
import { useT } from '../../typed'
import type { useBookedSession } from './useSessions'

/** In place of a session that is on its way, can't be loaded or doesn't exist. */
export function MissingSession({ query }: Pick<ReturnType<typeof useBookedSession>, 'query'>) {
  const t = useT()
  const shellT = useShellT()
  if (!query.isFetchedAfterMount) return <LoadingScreenContainer />
  if (query.isError || query.isIncomplete || !query.data)
    return (
      <ErrorScreen
        leftItem={<Screen.BackButton />}
        title={t('medicalChat:mobileClinicBooking.upcomingSession.failed')}
        message={shellT('app:errorNetwork')}
        error={query.error}
        buttonLabel={shellT('app:cta.retry')}
        onPress={query.refetch}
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
